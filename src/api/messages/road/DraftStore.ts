import { joinTexts } from './composerText';
import { draftKey } from './draftKey';
import type { MessageDependencies } from './MessageDependencies';

/** A message of which it is not certain yet whether the service has it. */
export type Outgoing = {
  id: string;
  text: string;
  createdAt: number;
  /**
   * The service did not know it, and its text is back in the composer. It may still arrive there.
   */
  isReturned?: true;
};

/** What a composer holds. It is stored, so that it outlives the app. */
export type Drafts = { text: string; outgoing: readonly Outgoing[] };

const keysOf = (name: string) => [draftKey(name), `threadSendingMessage-${name}`];

function entriesOf(name: string, { text, outgoing }: Drafts) {
  const [textKey = '', outgoingKey = ''] = keysOf(name);
  return [
    { key: textKey, value: text },
    { key: outgoingKey, value: outgoing.length > 0 ? outgoing : null },
  ];
}

function isOutgoing(value: unknown): value is Outgoing {
  const { id, text, createdAt } = (value ?? {}) as Partial<Outgoing>;
  return typeof id === 'string' && typeof text === 'string' && typeof createdAt === 'number';
}

/** What an app of another version has stored may look otherwise, and must not lock the composer. */
async function readDrafts({ storage }: MessageDependencies, name: string): Promise<Drafts> {
  const [text, outgoing] = await storage.read(keysOf(name));
  return {
    text: typeof text === 'string' ? text : '',
    outgoing: Array.isArray(outgoing) ? outgoing.filter(isOutgoing) : [],
  };
}

/** All names under which a room can have drafts: one for each browser tab. */
const namesOf = ({ tabsPerRoom }: MessageDependencies, threadId: string) =>
  Array.from({ length: tabsPerRoom }, (_, tab) => (tab === 0 ? threadId : `${threadId}~${tab}`));

/** Whether a room has text that the service does not have yet, from any tab. */
export async function hasDrafts(dependencies: MessageDependencies, threadId: string) {
  const names = namesOf(dependencies, threadId);
  const stored = await Promise.all(names.map((name) => readDrafts(dependencies, name)));
  return stored.some(({ text, outgoing }) => text !== '' || outgoing.length > 0);
}

/**
 * Where one composer keeps its drafts. Browser tabs share the storage, so each locks a name there.
 */
export class DraftStore {
  private latest?: Drafts;
  private writing?: Promise<void>;

  private constructor(
    private readonly dependencies: MessageDependencies,
    private readonly name: string | undefined,
    private readonly unlock: () => void,
  ) {}

  /**
   * Locks the first free name of a room, and moves there what closed tabs have left under others.
   */
  static async open(dependencies: MessageDependencies, threadId: string) {
    const free: { name: string; unlock: () => void; drafts: Drafts }[] = [];
    for (const name of namesOf(dependencies, threadId)) {
      const unlock = await dependencies.lock(name);
      if (unlock) free.push({ name, unlock, drafts: await readDrafts(dependencies, name) });
    }
    const [own, ...others] = free;
    const drafts: Drafts = {
      text: joinTexts(...free.map((each) => each.drafts.text)),
      outgoing: free.flatMap((each) => each.drafts.outgoing),
    };
    if (own && others.some((each) => each.drafts.text || each.drafts.outgoing.length > 0)) {
      const emptied = others.flatMap(({ name }) => entriesOf(name, { text: '', outgoing: [] }));
      await dependencies.storage.write([...entriesOf(own.name, drafts), ...emptied]);
    }
    others.forEach(({ unlock }) => unlock());
    return { store: new DraftStore(dependencies, own?.name, own?.unlock ?? (() => {})), drafts };
  }

  /** Resolves when the storage has these drafts, or later ones. */
  async save(drafts: Drafts): Promise<void> {
    this.latest = drafts;
    this.writing ??= this.write();
    await this.writing;
  }

  /**
   * The next composer begins with what is stored, so the name is free only after the last write.
   */
  async close(): Promise<void> {
    await this.writing;
    this.unlock();
  }

  /**
   * One write at a time, always of the latest state: quick typing would fill the storage's queue.
   */
  private async write() {
    while (this.latest && this.name) {
      const entries = entriesOf(this.name, this.latest);
      this.latest = undefined;
      await this.dependencies.storage.write(entries);
    }
    this.writing = undefined;
  }
}
