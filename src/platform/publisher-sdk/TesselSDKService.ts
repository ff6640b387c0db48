import { SDK_SERVER_ID, SDK_START_SETTINGS } from '../settings';
import { nativeModule, type TesselNativeModule } from './nativeModule';
import { TesselSDKError } from './TesselSDKError';

type Argument<Operation extends keyof TesselNativeModule> = Parameters<
  TesselNativeModule[Operation]
>[0];

const log = (...details: unknown[]) => console.info('[TesselSDK]', ...details);

/** Arguments and results are not logged, because they may contain tokens. */
async function guarded<Result>(name: string, operation: () => Promise<Result>): Promise<Result> {
  log(name);
  try {
    return await operation();
  } catch (failure) {
    throw TesselSDKError.from(failure);
  }
}

function required(value: string | undefined, name: string): string {
  if (!value) throw new TesselSDKError('INVALID_ARGUMENT', `${name} is required`);
  return value;
}

class SDKService {
  /** Events are dropped until the SDK has started. */
  initialized = false;

  start() {
    return guarded('start', async () => {
      if (this.initialized) return { success: true };
      const result = await nativeModule.start(SDK_START_SETTINGS);
      this.initialized = result.success;
      log('startResult:', { success: result.success });
      return result;
    });
  }

  login() {
    return guarded('login', async () => {
      const result = await nativeModule.login();
      log('loginResult:', { tesselId: result.tesselId, idp: result.idp });
      return result;
    });
  }

  logout() {
    return guarded('logout', async () => {
      await nativeModule.logout();
    });
  }

  purchase({ orderToken }: Partial<Argument<'purchase'>>) {
    return guarded('purchase', async () =>
      nativeModule.purchase({ orderToken: required(orderToken, 'orderToken') }),
    );
  }

  authRealName() {
    return guarded('authRealName', () => nativeModule.authRealName());
  }

  checkAnnouncements(options: Argument<'checkAnnouncements'>) {
    return guarded('checkAnnouncements', () => nativeModule.checkAnnouncements(options));
  }

  openAnnouncements(options: Argument<'openAnnouncements'>) {
    return guarded('openAnnouncements', () => nativeModule.openAnnouncements(options));
  }

  userSet({ userId, token, appVersion }: Argument<'userSet'>) {
    return guarded('userSet', () => nativeModule.userSet({ userId, token, appVersion }));
  }

  track({ eventName, properties }: Argument<'track'>) {
    return guarded('track', async () => {
      if (!this.initialized) return;
      await nativeModule.track(properties ? { eventName, properties } : { eventName });
    });
  }

  openShortLink({
    shortLink,
    gameData,
  }: {
    shortLink: string;
    gameData?: Partial<Argument<'openShortLink'>['gameData']>;
  }) {
    return guarded('openShortLink', async () => {
      const result = await nativeModule.openShortLink({
        shortLink: required(shortLink, 'shortLink'),
        gameData: { server_id: SDK_SERVER_ID, ...gameData },
      });
      return { success: typeof result?.success === 'boolean' ? result.success : true };
    });
  }

  getDownloadUrl() {
    return guarded('getDownloadUrl', () => nativeModule.getDownloadUrl());
  }
}

/** The publisher's SDK: sign-in, payment, real-name check, announcements and usage events. */
export const TesselSDKService = new SDKService();
