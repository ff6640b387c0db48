import { isOnItsWay, type Outgoing } from './Drafts';

/**
 * The service refused the situation that a message was sent after, so the message was not sent. The
 * `cause` is that refusal.
 */
export class SituationMissing extends Error {
  override readonly name = 'SituationMissing';
}

type Turn = { begin: () => void; fail: (error: Error) => void };

/** Of what is said in one room, the first arrives first. */
export class SendingQueue {
  private readonly waiting = new Map<Outgoing, Turn>();

  /** Resolves once nothing is on its way before this. */
  waitForTurn(entry: Outgoing, outgoing: readonly Outgoing[]): Promise<void> {
    return new Promise((begin, fail) => {
      this.waiting.set(entry, { begin, fail });
      this.callNext(outgoing);
    });
  }

  /** Call this whenever something was taken back or has arrived. */
  callNext(outgoing: readonly Outgoing[]) {
    const first = outgoing.find(isOnItsWay);
    this.waiting.forEach(({ begin }, entry) => {
      // What was taken back goes on as well, and finds that out.
      if (entry !== first && outgoing.includes(entry)) return;
      this.waiting.delete(entry);
      begin();
    });
  }

  /** The reply to a message would be paid for without the situation before it. */
  dropMessages(cause?: unknown) {
    this.waiting.forEach(({ fail }, { type }) => {
      if (type === 'user') fail(new SituationMissing('The situation was refused', { cause }));
    });
  }
}
