/** How characters answer; scenarios may hold each step back. */
export type ReplySettings = {
  mode: 'auto' | 'hold';
  accept: 'auto' | 'hold';
  text?: string;
  delayMs: number;
};

const defaults: ReplySettings = { mode: 'auto', accept: 'auto', delayMs: 600 };

export let replySettings: ReplySettings = defaults;

/** Steps that wait for a word of the scenario, oldest first. */
let heldMessages: (() => void)[] = [];
let heldReplies: ((text?: string) => void)[] = [];

export function setReplies(settings: Partial<ReplySettings>) {
  replySettings = { ...replySettings, ...settings };
}

export function resetReplies() {
  replySettings = defaults;
  heldMessages = [];
  heldReplies = [];
}

export function holdMessage(accept: () => void) {
  heldMessages.push(accept);
}

export function holdReply(finish: (text?: string) => void) {
  heldReplies.push(finish);
}

export function acceptHeld(): boolean {
  const accept = heldMessages.shift();
  accept?.();
  return accept !== undefined;
}

export function releaseReply(text?: string): boolean {
  const finish = heldReplies.shift();
  finish?.(text);
  return finish !== undefined;
}
