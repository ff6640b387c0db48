import { after } from '@/platform/after';
import { deviceStorage } from '@/platform/deviceStorage';
import { DEFAULT_API_HOST } from '@/platform/settings';
import { isHost } from '@/platform/webAddress';
import { withinLimit } from '@/platform/withinLimit';

import { fetchCdnFile } from './fetchCdnFile';

const KEY = 'last_known_api_host';

/**
 * The longest time that a lookup may take, and the shortest time between two lookups, in
 * milliseconds.
 */
const LOOKUP_TIME = 10_000;

/**
 * While the service moves, some requests still succeed at the old host. So for this many
 * milliseconds after the first answer, the file may still name another host.
 */
const TIME_AFTER_ANSWER = 3_000;

/**
 * Knows the host of the service. Only `api_config.json` moves a phone to another host. A failure
 * alone never does.
 */
export class ServiceHost {
  /** The host in the last `api_config.json` that could be read. */
  private named?: string;
  private lastAnswered = DEFAULT_API_HOST;
  private lookedUpAt = -Infinity;
  /** Functions that ask the open questions again. */
  private readonly openQuestions = new Set<() => void>();

  private noteAnswer = () => {};
  private readonly firstAnswer = new Promise<void>((resolve) => {
    this.noteAnswer = resolve;
  });

  /**
   * Resolves when the file has been read, or `TIME_AFTER_ANSWER` after the service has answered,
   * since it is then still at its host. Requests are sent without waiting for this.
   */
  readonly firstLookup = Promise.race([
    this.begin(),
    this.firstAnswer.then(() => new Promise<void>((go) => after(TIME_AFTER_ANSWER, go))),
  ]);

  get current(): string {
    return this.named ?? this.lastAnswered;
  }

  private async begin(): Promise<void> {
    const stored = await this.load();
    if (isHost(stored)) this.lastAnswered = stored;
    await this.read().catch((error: unknown) => {
      const what = 'Failed to fetch api_config from CDN, falling back to local storage';
      console.warn(`[HttpClient] ${what}`, error);
    });
    if (stored && !this.named) console.info('[HttpClient] Using last known API Host:', stored);
  }

  private async read(): Promise<void> {
    const before = this.current;
    const { apiHost } = await withinLimit(
      (signal) => fetchCdnFile('api_config.json', { apiHost: isHost }, signal),
      LOOKUP_TIME,
    );
    this.named = apiHost ?? undefined;
    if (apiHost) console.info('[HttpClient] Updated API Host from CDN:', apiHost);
    if (this.current !== before) this.openQuestions.forEach((askAgain) => askAgain());
  }

  /** Call this if a request fails or takes long, since the service may have moved. */
  lookUp() {
    const now = performance.now();
    if (now - this.lookedUpAt < LOOKUP_TIME) return;
    this.lookedUpAt = now;
    this.read().catch(() => {});
  }

  /**
   * Asks a question. If the service moves before the answer comes, the question is asked again at
   * the new host, and only the new answer counts. Don't use it for changes, which could be made
   * twice.
   */
  follow<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    return new Promise((resolve) => {
      let newest: Promise<Answer>;
      const askHere = () => {
        const answer = ask();
        newest = answer;
        const end = () => {
          if (answer !== newest) return;
          this.openQuestions.delete(askHere);
          resolve(answer);
        };
        answer.then(end, end);
      };
      this.openQuestions.add(askHere);
      askHere();
    });
  }

  hasAnswered(host: string) {
    this.noteAnswer();
    if (host === this.named && host !== this.lastAnswered) void this.save(host);
  }

  load(): Promise<string | null> {
    return deviceStorage.getItem(KEY).catch(() => null);
  }

  /**
   * Stores the last host that has answered. The host from the build settings is not stored, since
   * the next build may have another one.
   */
  save(host = this.lastAnswered): Promise<void> {
    this.lastAnswered = host;
    const isOfBuild = host === DEFAULT_API_HOST;
    const saved = isOfBuild ? deviceStorage.removeItem(KEY) : deviceStorage.setItem(KEY, host);
    return saved.catch(() => {});
  }
}
