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

/** What can happen to a call of the SDK. "untold" means that the SDK does it, but never answers. */
type Fate = 'done' | 'slow' | 'late' | 'failed' | 'untold' | 'lost';
/** A start can also answer "no", although an earlier one has succeeded. */
type Start = Fate | 'no';
type Step = 'sign in' | 'sign out' | 'delete account' | 'keep account' | 'end app';

const SECONDS: Partial<Record<Start, number>> = { slow: 9, no: 9, late: 12 };

async function meet<Answer>(fate: Start = 'done', carryOut: () => Answer): Promise<Answer> {
  await new Promise((resolve) => setTimeout(resolve, (SECONDS[fate] ?? 1) * 1_000));
  if (fate === 'lost') return never;
  if (fate === 'failed') throw new Error('no line');
  const answer = carryOut();
  return fate === 'untold' ? never : answer;
}

/**
 * A phone that the next person gets after each sign-out. Its SDK signs in the person whom it
 * remembers.
 */
class Phone {
  remembered = '';
  private people = 1;
  private hasStarted = false;
  private service = TesselSDKService;
  /** The person who is signed in, as far as the app knows. */
  private person = '';
  private isDeleting = false;
  /**
   * Whether the SDK was asked to forget somebody since the last sign-out, login or end of the app.
   */
  private wasAsked = true;
  readonly faults: string[] = [];

  constructor(starts: Start[], fates: Fate[]) {
    native.start.mockImplementation(() => {
      const fate = starts.shift();
      return meet(fate, () => {
        const success = fate !== 'no';
        this.hasStarted ||= success;
        return { success };
      });
    });
    native.logout.mockImplementation(async () => {
      if (this.person) this.faults.push(`${this.person} must leave`);
      // Before its start the SDK forgets nobody, but reports no error.
      if (!this.hasStarted) return;
      this.wasAsked = true;
      await meet(fates.shift(), () => void (this.remembered = ''));
    });
    native.login.mockImplementation(async () => {
      if (!this.hasStarted) throw new Error('too early');
      if (this.remembered && this.remembered !== this.holder && !this.wasAsked) {
        this.faults.push(`${this.remembered} came back`);
      }
      return meet(fates.shift(), () => {
        this.remembered ||= this.holder;
        return { tesselId: this.remembered, identityToken: 'token', idp: 'phone' };
      });
    });
  }

  private get holder() {
    return `person ${this.people}`;
  }

  async take(step: Step) {
    await this.steps[step]();
    if (this.service.isSignedIn && !this.remembered) this.faults.push('pays as nobody');
  }

  private leave() {
    Object.assign(this, { wasAsked: false, person: '', isDeleting: false });
    this.people += 1;
  }

  private readonly steps: Record<Step, () => Promise<void>> = {
    'sign in': async () => {
      this.service
        .start()
        .then(() => this.service.login())
        .then(
          ({ tesselId }) => (this.person = tesselId),
          () => {},
        );
      await pass(90);
      this.wasAsked = this.person !== '';
    },
    'sign out': async () => {
      this.leave();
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
      // The SDK ends with the app.
      jest.clearAllTimers();
      this.hasStarted = false;
      // The SDK must not sign in a person again whose account is being deleted.
      if (this.isDeleting) this.leave();
      this.wasAsked = this.person !== '';
      this.service = new (TesselSDKService.constructor as new () => typeof TesselSDKService)();
      this.service.start().catch(() => {});
      await pass(1);
    },
  };
}

// fast-check needs these features of Node to find the shortest case that fails.
beforeAll(putBack);
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.useRealTimers());

async function play(fates: readonly Fate[], steps: readonly Step[], starts: readonly Start[]) {
  await jsonStorage.removeData('foreign/publisher-must-forget');
  const phone = new Phone([...starts], [...fates]);
  for (const step of ['end app', ...steps] as const) await phone.take(step);
  return phone.faults;
}

test.each<[string, Fate[], Step[], Start[]]>([
  [
    'never confirms a logout: people who have signed in since stay signed in',
    ['done', 'lost', 'lost'],
    ['sign in', 'sign out', 'sign in', 'end app'],
    [],
  ],
  [
    'has no network at the sign-out: it forgets the account as soon as there is one',
    ['done', 'failed', 'failed', 'failed'],
    ['sign in', 'sign out', 'sign in', 'sign in'],
    [],
  ],
  [
    'ends before it has forgotten somebody: it forgets them after the next start',
    ['done', 'lost'],
    ['sign in', 'sign out', 'end app', 'sign in', 'end app'],
    [],
  ],
  [
    'only fetches a token for an account that is being deleted: it still forgets the account',
    ['done', 'failed', 'failed'],
    ['sign in', 'sign out', 'sign in', 'delete account', 'sign in', 'end app', 'sign in'],
    [],
  ],
  [
    'forgets the next person with the last one: they sign in again before they pay',
    ['done', 'late', 'failed'],
    ['sign in', 'sign out', 'sign in'],
    [],
  ],
  [
    'starts only for the next person: earlier sign-outs are not repeated once they are signed in',
    [],
    ['sign out', 'sign in'],
    ['failed', 'slow'],
  ],
  [
    'never starts for a sign-out: it forgets the account as soon as it has started',
    [],
    ['sign in', 'end app', 'sign out', 'sign in', 'sign in'],
    ['done', 'failed', 'lost', 'failed'],
  ],
  [
    'ends a slow start after a quick one: people who sign in meanwhile stay signed in',
    ['failed', 'untold', 'failed', 'done', 'untold'],
    ['sign out', 'end app', 'sign in'],
    ['done', 'slow'],
  ],
  [
    'has started, and says "no" to other starts: it forgets people who sign out',
    [],
    ['sign in', 'sign out', 'sign in'],
    ['slow', 'no', 'no', 'no', 'no'],
  ],
  [
    'says "no" to one start and loses the next: a repeated sign-out leaves the next person alone',
    [],
    ['sign out', 'sign out', 'sign in'],
    ['no', 'lost'],
  ],
])('an SDK that %s', async (_, fates, steps, starts) => {
  expect(await play(fates, steps, starts)).toEqual([]);
});

test('the right person stays signed in, and nobody comes back after a sign-out, whatever happens to calls of the SDK', async () => {
  const many = { maxLength: 20, size: 'max' } as const;
  const fate = fc.constantFrom<Fate>(
    'done',
    'done',
    'slow',
    'late',
    'failed',
    'failed',
    'untold',
    'lost',
  );
  const start = fc.constantFrom<Start>(
    'done',
    'slow',
    'late',
    'failed',
    'no',
    'no',
    'untold',
    'lost',
  );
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
    fc.property(
      fc.array(fate, many),
      fc.array(step, many),
      fc.array(start, many),
      async (fates, steps, starts) => {
        expect(await play(fates, steps, starts)).toEqual([]);
      },
    ),
    // On a busy machine, there are fewer runs.
    { numRuns: 1_000, plugins: [fc.interruptAfterTimeLimit(30_000)] },
  );
});
