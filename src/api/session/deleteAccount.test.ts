import { nativeModule } from '@/platform/publisher-sdk/nativeModule';
import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import { setAuthUser } from './authState';
import { deleteAccount } from './deleteAccount';

jest.mock('@/platform/publisher-sdk/nativeModule', () => ({
  nativeModule: { start: jest.fn(), login: jest.fn(), logout: jest.fn() },
}));

const native = jest.mocked(nativeModule);
const login = { tesselId: 'me', identityToken: 'new', idp: 'phone' };

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation();
  native.start.mockResolvedValue({ success: true });
  native.login.mockResolvedValue(login);
  native.logout.mockReset().mockResolvedValue(null);
  await TesselSDKService.start();
  await TesselSDKService.login();
  setAuthUser({ id: 'me' });
});
afterEach(() => jest.useRealTimers());

const never = new Promise<Response>(() => {});
const refusal = (status: number, message: string) => Response.json({ message }, { status });

test.each([
  ['that may be carried out', 1, () => never],
  ['that is carried out, though the answer got lost', 1, () => refusal(401, 'UNAUTHORIZED')],
  ['that is refused', 0, () => refusal(409, 'BUSY')],
])(
  'if the app ends after a deletion %s, the next sign-in asks the publisher %i times to forget the person',
  async (_, logouts, answer) => {
    global.fetch = jest.fn(async () => answer());
    deleteAccount().catch(() => {});
    await jest.advanceTimersByTimeAsync(1_000);
    const { constructor } = TesselSDKService;
    const nextRun = new (constructor as new () => typeof TesselSDKService)();
    await nextRun.start();
    await nextRun.login();
    expect(native.logout).toHaveBeenCalledTimes(logouts);
  },
);

test.each([
  ['no token', () => new Promise<never>(() => {})],
  ["another account's token", async () => ({ ...login, tesselId: 'another' })],
])(
  'if the publisher gives %s, a deletion is unconfirmed after half a minute at most, and the next sign-in asks for an account',
  async (_, answer) => {
    global.fetch = jest.fn(async () => refusal(401, 'UNAUTHORIZED'));
    native.login.mockImplementation(answer);
    const outcome = jest.fn();
    deleteAccount().catch(({ name }: Error) => outcome(name));
    await jest.advanceTimersByTimeAsync(30_000);
    expect(outcome).toHaveBeenCalledWith('Unconfirmed');
    expect(native.logout).toHaveBeenCalledTimes(1);
  },
);

test("people who delete their account while the publisher's SDK starts don't have to sign in again", async () => {
  TesselSDKService.initialized = false;
  native.start.mockClear();
  const answers = [refusal(401, 'UNAUTHORIZED'), Response.json({ success: true })];
  global.fetch = jest.fn(async () => answers.shift() ?? never);
  const deletion = deleteAccount();
  await jest.advanceTimersByTimeAsync(1_000);
  await deletion;
  expect(native.start).toHaveBeenCalledTimes(1);
  expect(native.logout).not.toHaveBeenCalled();
});
