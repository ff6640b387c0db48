import { type Drafts, hasUnsentText, joinDrafts, noDrafts } from './Drafts';
import type { MessageDependencies } from './MessageDependencies';
import { entriesOf, namesOf, readDrafts } from './storedDrafts';

/** Where the composer of one room keeps its drafts. */
export type DraftPlace = {
  /** Resolves when the storage has these drafts, or later ones. */
  save: (drafts: Drafts) => Promise<void>;
  /**
   * Leaves the drafts to the next composer, once all are written. Of a room without any nothing stays
   * behind.
   */
  close: (last: Drafts) => Promise<void>;
};

/**
 * Stores the drafts of all rooms. It writes one state at a time, always the latest: quick typing would
 * fill the queue of the storage, and a message waits here before it is sent. What changes in one step
 * is written in one, so that a text that moves to another room is always in one of them.
 */
export class DraftStore {
  private readonly changed = new Map<string, Drafts>();
  private writing = Promise.resolve();
  private nextWrite?: Promise<void>;

  constructor(private readonly dependencies: MessageDependencies) {}

  /**
   * Browser tabs share the storage, so each locks a name there. This takes the first free one of a
   * room, and moves there what closed tabs have left under others.
   */
  async open(threadId: string): Promise<{ place: DraftPlace; drafts: Drafts }> {
    let own: { name: string; unlock: () => void } | undefined;
    let drafts = noDrafts;
    for (const name of namesOf(this.dependencies, threadId)) {
      const unlock = await this.dependencies.lock(name);
      if (!unlock) continue;
      const left = await readDrafts(this.dependencies, name);
      drafts = joinDrafts(drafts, left);
      if (!own) {
        own = { name, unlock };
        continue;
      }
      if (hasUnsentText(left) || left.outgoing.length > 0) {
        void this.save(own.name, drafts);
        await this.save(name, noDrafts);
      }
      // At once, so that a tab that opens at the same time finds a name too.
      unlock();
    }
    const place = {
      save: async (latest: Drafts) => own && this.save(own.name, latest),
      close: async (last: Drafts) => {
        if (!own) return;
        await (this.nextWrite ?? this.writing);
        const empty = entriesOf(own.name, last).filter(({ value }) => !value);
        await this.dependencies.storage.remove(empty.map(({ key }) => key));
        own.unlock();
      },
    };
    return { place, drafts };
  }

  private save(name: string, drafts: Drafts): Promise<void> {
    this.changed.set(name, drafts);
    this.nextWrite ??= this.writing.then(() => this.write());
    return this.nextWrite;
  }

  private write(): Promise<void> {
    this.nextWrite = undefined;
    const entries = [...this.changed].flatMap(([name, drafts]) => entriesOf(name, drafts));
    this.changed.clear();
    this.writing = this.dependencies.storage.write(entries);
    return this.writing;
  }
}
