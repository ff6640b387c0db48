import { joinTexts } from './composerText';
import { draftKey } from './draftKey';
import type { World } from './World';

/** A message of which it is not certain yet whether the service has it. */
export type Outgoing = {
  id: string;
  text: string;
  createdAt: number;
  /** The service did not know it, and its text is back in the composer. It may still arrive there. */
  isReturned?: true;
};

/** What a composer holds, and what must outlive the app. */
export type Kept = { text: string; outgoing: readonly Outgoing[] };

const keysOf = (name: string) => [draftKey(name), `threadSendingMessage-${name}`];

function entriesOf(name: string, { text, outgoing }: Kept) {
  const [textKey = '', outgoingKey = ''] = keysOf(name);
  return [
    { key: textKey, value: text },
    { key: outgoingKey, value: outgoing.length > 0 ? outgoing : null },
  ];
}

async function readKept(world: World, name: string): Promise<Kept> {
  const [text, outgoing] = await world.storage.read(keysOf(name));
  return { text: (text as string) ?? '', outgoing: (outgoing as Outgoing[]) ?? [] };
}

/** A place in the storage that one composer has to itself. */
export class Seat {
  private latest?: Kept;
  private writing?: Promise<void>;

  private constructor(
    private readonly world: World,
    private readonly name: string | undefined,
    private readonly release: () => void,
  ) {}

  /**
   * Takes the first free place of a room. What lies at places that nobody holds any more moves here:
   * only browser tabs ever sit side by side, and they end without a word.
   */
  static async take(world: World, threadId: string): Promise<{ seat: Seat; kept: Kept }> {
    const held: { name: string; release: () => void; kept: Kept }[] = [];
    for (let number = 0; number < world.seats; number += 1) {
      const name = number === 0 ? threadId : `${threadId}~${number}`;
      const release = await world.claim(name);
      if (release) held.push({ name, release, kept: await readKept(world, name) });
    }
    const [own, ...left] = held;
    const kept = {
      text: joinTexts(...held.map((each) => each.kept.text)),
      outgoing: held.flatMap((each) => each.kept.outgoing),
    };
    if (own && left.some((each) => each.kept.text || each.kept.outgoing.length > 0)) {
      const emptied = left.flatMap(({ name }) => entriesOf(name, { text: '', outgoing: [] }));
      await world.storage.write([...entriesOf(own.name, kept), ...emptied]);
    }
    left.forEach(({ release }) => release());
    return { seat: new Seat(world, own?.name, own?.release ?? (() => {})), kept };
  }

  /** Resolves when the storage has this state, or a later one. */
  async keep(kept: Kept): Promise<void> {
    this.latest = kept;
    this.writing ??= this.write();
    await this.writing;
  }

  /** The last state is stored first: the next composer begins with it. */
  async leave(): Promise<void> {
    await this.writing;
    this.release();
  }

  /** Quick typing must not pile up writes before everything else that waits for the storage. */
  private async write() {
    while (this.latest && this.name) {
      const entries = entriesOf(this.name, this.latest);
      this.latest = undefined;
      await this.world.storage.write(entries);
    }
    this.writing = undefined;
  }
}
