/** Where the text that waits in a composer is stored. The first browser tab's place is the thread's id. */
export const draftKey = (place: string) => `threadTypingMessage-${place}`;
