/**
 * The storage key of a draft. `name` is the thread's id, with a number behind it for further
 * browser tabs.
 */
export const draftKey = (name: string) => `threadTypingMessage-${name}`;
