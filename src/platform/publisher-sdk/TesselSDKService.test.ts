import { nativeModule } from './nativeModule';
import { TesselSDKService } from './TesselSDKService';

jest.mock('./nativeModule', () => ({
  nativeModule: { start: jest.fn(), checkAnnouncements: jest.fn(), track: jest.fn() },
}));

const native = jest.mocked(nativeModule);
const question = { profile: 'me', level: 0 };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'info').mockImplementation();
  jest.clearAllMocks();
  TesselSDKService.initialized = false;
});
afterEach(() => jest.useRealTimers());

test('what is asked and told during the start reaches the SDK after it, in order', async () => {
  await TesselSDKService.track({ eventName: 'consent page' });
  let started: (result: { success: boolean }) => void = () => {};
  native.start.mockReturnValue(new Promise((resolve) => (started = resolve)));
  native.checkAnnouncements.mockResolvedValue({ newAnnouncementsAvailable: true });

  const start = TesselSDKService.start();
  const first = TesselSDKService.track({ eventName: 'first screen' });
  const answer = TesselSDKService.checkAnnouncements(question);
  const second = TesselSDKService.track({ eventName: 'second screen' });
  await jest.advanceTimersByTimeAsync(9_000);
  expect(native.checkAnnouncements).not.toHaveBeenCalled();
  expect(native.track).not.toHaveBeenCalled();

  started({ success: true });
  await Promise.all([start, first, second]);
  expect(await answer).toEqual({ newAnnouncementsAvailable: true });
  expect(native.track.mock.calls).toEqual([
    [{ eventName: 'first screen' }],
    [{ eventName: 'second screen' }],
  ]);
});

test('nobody waits for ever for a start that hangs, and the next one begins anew', async () => {
  native.start.mockReturnValueOnce(new Promise(() => {}));
  void TesselSDKService.start();
  const outcome = jest.fn();
  TesselSDKService.checkAnnouncements(question).catch(outcome);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(outcome).toHaveBeenCalledWith(expect.objectContaining({ name: 'TesselSDKError' }));

  native.start.mockResolvedValueOnce({ success: true });
  expect(await TesselSDKService.start()).toEqual({ success: true });
  await TesselSDKService.track({ eventName: 'screen' });
  expect(native.track).toHaveBeenCalledTimes(1);
});
