import { joinTexts } from './composerText';
import type { MessageDependencies } from './MessageDependencies';

/**
 * The service may still get a message whose text is back in the composer.
 *
 * - `returned`: it did not know the message.
 * - `arrived`: it has it after all, but the text was changed by then. Other tabs may not show it yet.
 * - `replaced`: another text was sent since.
 * - `late`: it arrived after another text was sent. The person does not know yet that both were.
 */
type ReturnedState = 'returned' | 'arrived' | 'replaced' | 'late';

/** A message of which it is not certain yet whether the service has it. */
export type Outgoing = {
  id: string;
  text: string;
  /** The persona that says it. */
  multiProfileId?: string;
  /** Where it stands in the room. */
  createdAt: number;
  /** When it was last sent. */
  sentAt: number;
  /** Where it stands once its text is back in the composer. Without it, it is on its way. */
  state?: ReturnedState;
};

/** What a composer holds. It is stored, so that it outlives the app. */
export type Drafts = { text: string; outgoing: readonly Outgoing[] };

/** Whether there is text that the service does not have yet. What was returned is in the text. */
export const hasUnsentText = ({ text, outgoing }: Drafts) =>
  text !== '' || outgoing.some(({ state }) => !state);

/** Where the text and what is on its way are kept, under one of `namesOf`. */
const keysOf = (name: string) => [`threadTypingMessage-${name}`, `threadSendingMessage-${name}`];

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
  return stored.some(hasUnsentText);
}

/**
 * Where one composer keeps its drafts. Browser tabs share the storage, so each locks a name there.
 */
export class DraftStore {
  private latest?: Drafts;
  private writing = Promise.resolve();
  private nextWrite?: Promise<void>;

  private constructor(
    private readonly dependencies: MessageDependencies,
    private readonly name: string | undefined,
    private readonly unlock: () => void,
  ) {}

  /**
   * Locks the first free name of a room, and moves there what closed tabs have left under others.
   */
  static async open(dependencies: MessageDependencies, threadId: string) {
    const { lock, storage } = dependencies;
    let own: { name: string; unlock: () => void } | undefined;
    let drafts: Drafts = { text: '', outgoing: [] };
    for (const name of namesOf(dependencies, threadId)) {
      const unlock = await lock(name);
      if (!unlock) continue;
      const left = await readDrafts(dependencies, name);
      drafts = {
        text: joinTexts(drafts.text, left.text),
        outgoing: [...drafts.outgoing, ...left.outgoing],
      };
      if (!own) {
        own = { name, unlock };
        continue;
      }
      if (left.text || left.outgoing.length > 0) {
        const emptied = entriesOf(name, { text: '', outgoing: [] });
        await storage.write([...entriesOf(own.name, drafts), ...emptied]);
      }
      // At once, so that a tab that opens at the same time finds a name too.
      unlock();
    }
    return { store: new DraftStore(dependencies, own?.name, own?.unlock ?? (() => {})), drafts };
  }

  /**
   * Resolves when the storage has these drafts, or later ones. It writes one state at a time, always
   * the latest: quick typing would fill its queue, and a message waits here before it is sent.
   */
  save(drafts: Drafts): Promise<void> {
    this.latest = drafts;
    this.nextWrite ??= this.writing.then(() => this.write());
    return this.nextWrite;
  }

  /**
   * The next composer begins with what is stored, so the name is free only after the last write. Of
   * a room without drafts nothing stays behind.
   */
  async close(): Promise<void> {
    await (this.nextWrite ?? this.writing);
    if (this.latest && this.name) {
      const empty = entriesOf(this.name, this.latest).filter(({ value }) => !value);
      await this.dependencies.storage.remove(empty.map(({ key }) => key));
    }
    this.unlock();
  }

  private write(): Promise<void> {
    this.nextWrite = undefined;
    if (this.latest && this.name) {
      this.writing = this.dependencies.storage.write(entriesOf(this.name, this.latest));
    }
    return this.writing;
  }
}
