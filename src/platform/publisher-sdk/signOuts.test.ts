import * as fc from 'fast-check';

import { putBack } from '@/testing/unknownToPhones';

import { jsonStorage } from '../useStorage';
import { nativeModule } from './nativeModule';
import { TesselSDKService } from './TesselSDKService';

jest.mock('./nativeModule', () => ({
  nativeModule: { start: jest.fn(), login: jest.fn(), logout: jest.fn() },
}));

const native = jest.mocked(nativeModule);
const never = new Promise<never>(() => {});
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1_000);

/** What may become of a call of the SDK. "untold": it is carried out, but its end is never told. */
type Fate = 'done' | 'late' | 'failed' | 'untold' | 'lost';
type Step = 'sign in' | 'sign out' | 'delete account' | 'keep account' | 'end app';

const SECONDS: Record<Fate, number> = { done: 1, late: 12, failed: 1, untold: 1, lost: 1 };

/** A phone that changes hands at each sign-out, with an SDK that signs in whom it remembers. */
class Phone {
  remembered = '';
  private people = 1;
  private runs = 0;
  private service = TesselSDKService;
  /** Who is in, as far as the app knows. */
  private person = '';
  private isDeleting = false;
  /** Whether the SDK was asked to forget since somebody has left, or a login or the app has ended. */
  private wasAsked = true;
  readonly faults: string[] = [];

  constructor(private readonly fates: Fate[]) {
    native.start.mockResolvedValue({ success: true });
    native.logout.mockImplementation(() => {
      this.wasAsked = true;
      return this.call(() => void (this.remembered = ''));
    });
    native.login.mockImplementation(() => {
      if (this.remembered && this.remembered !== this.holder && !this.wasAsked) {
        this.faults.push(`${this.remembered} came back`);
      }
      return this.call(() => {
        this.remembered ||= this.holder;
        return { tesselId: this.remembered, identityToken: 'token', idp: 'phone' };
      });
    });
  }

  private get holder() {
    return `person ${this.people}`;
  }

  private async call<Answer>(carryOut: () => Answer): Promise<Answer> {
    const fate = this.fates.shift() ?? 'done';
    const run = this.runs;
    await new Promise((resolve) => setTimeout(resolve, SECONDS[fate] * 1_000));
    // The SDK ends with the app.
    if (fate === 'lost' || run !== this.runs) return never;
    if (fate === 'failed') throw new Error('no line');
    const answer = carryOut();
    return fate === 'untold' ? never : answer;
  }

  async take(step: Step) {
    await this.steps[step]();
    if (this.service.isSignedIn && !this.remembered) this.faults.push('pays as nobody');
  }

  private readonly steps: Record<Step, () => Promise<void>> = {
    'sign in': async () => {
      let person = '';
      this.service.login().then(
        ({ tesselId }) => (person = tesselId),
        () => {},
      );
      await pass(30);
      this.person ||= person;
      this.wasAsked = this.person !== '';
    },
    'sign out': async () => {
      Object.assign(this, { wasAsked: false, person: '', isDeleting: false });
      this.people += 1;
      this.service.logout().catch(() => {});
      await pass(5);
    },
    'delete account': async () => {
      if (!this.person) return;
      this.isDeleting = true;
      await this.service.setDeleting(true);
    },
    'keep account': async () => {
      if (!this.isDeleting) return;
      this.isDeleting = false;
      await this.service.setDeleting(false);
    },
    'end app': async () => {
      this.runs += 1;
      this.wasAsked = this.person !== '';
      native.logout.mockClear();
      this.service = new (TesselSDKService.constructor as new () => typeof TesselSDKService)();
      await this.service.start();
      await pass(0);
      const isAsked = native.logout.mock.calls.length > 0;
      if (this.person && isAsked !== this.isDeleting) {
        this.faults.push(this.isDeleting ? 'a deleted account stays' : `${this.person} must leave`);
      }
      if (isAsked) this.person = '';
      this.isDeleting = false;
    },
  };
}

// Without them fast-check cannot look for the shortest case that fails.
beforeAll(putBack);
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.useRealTimers());

async function play(fates: readonly Fate[], steps: readonly Step[]) {
  await jsonStorage.removeData('foreign/publisher-must-forget');
  const phone = new Phone([...fates]);
  for (const step of ['end app', ...steps] as const) await phone.take(step);
  return phone.faults;
}

test.each<[string, Fate[], Step[]]>([
  [
    'never confirms a logout: who is in since stays in',
    ['done', 'lost', 'lost'],
    ['sign in', 'sign out', 'sign in', 'end app'],
  ],
  [
    'has no line at the sign-out: it forgets the account as soon as there is one',
    ['done', 'failed', 'failed', 'failed'],
    ['sign in', 'sign out', 'sign in', 'sign in'],
  ],
  [
    'ends before it has forgotten somebody: it does so at the next start',
    ['done', 'lost'],
    ['sign in', 'sign out', 'end app', 'sign in', 'end app'],
  ],
  [
    'only fetches a token for an account that is being deleted: it forgets it all the same',
    ['done', 'failed', 'failed'],
    ['sign in', 'sign out', 'sign in', 'delete account', 'sign in', 'end app'],
  ],
  [
    'forgets the next person with the one before: they are asked before they pay',
    ['done', 'late', 'failed'],
    ['sign in', 'sign out', 'sign in'],
  ],
])('an SDK that %s', async (_, fates, steps) => {
  expect(await play(fates, steps)).toEqual([]);
});

test('whatever becomes of its calls, who is in stays in, and who has left does not come back', async () => {
  const many = { maxLength: 20, size: 'max' } as const;
  const fate = fc.constantFrom<Fate>('done', 'done', 'late', 'failed', 'failed', 'untold', 'lost');
  const step = fc.constantFrom<Step>(
    'sign in',
    'sign in',
    'sign in',
    'sign out',
    'delete account',
    'keep account',
    'end app',
  );
  await fc.assert(
    fc.property(fc.array(fate, many), fc.array(step, many), async (fates, steps) => {
      expect(await play(fates, steps)).toEqual([]);
    }),
    { numRuns: 1_000 },
  );
}, 60_000);
