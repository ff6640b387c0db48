import { SDK_SERVER_ID, SDK_START_SETTINGS } from '../settings';
import { withinLimit } from '../withinLimit';
import { nativeModule, type TesselNativeModule } from './nativeModule';
import { TesselSDKError } from './TesselSDKError';

type Argument<Operation extends keyof TesselNativeModule> = Parameters<
  TesselNativeModule[Operation]
>[0];

const START_LIMIT = 10_000;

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
  /** Events are dropped until a start has begun. */
  initialized = false;
  private startUnderWay?: Promise<unknown>;

  start() {
    return guarded('start', async () => {
      if (this.initialized) {
        log('already initialized');
        return { success: true };
      }
      const starting = nativeModule.start(SDK_START_SETTINGS);
      this.startUnderWay = starting;
      try {
        const result = await starting;
        this.initialized = result.success;
        log('startResult:', { success: result.success });
        return result;
      } finally {
        if (this.startUnderWay === starting) this.startUnderWay = undefined;
      }
    });
  }

  /** The app opens while the SDK is still starting, and its first screens have questions to it. */
  private afterStart<Result>(name: string, operation: () => Promise<Result>): Promise<Result> {
    return guarded(name, async () => {
      const { startUnderWay } = this;
      // Where it fails, the SDK has an answer of its own.
      if (startUnderWay) await withinLimit(() => startUnderWay.catch(() => {}), START_LIMIT);
      return operation();
    });
  }

  login() {
    return this.afterStart('login', async () => {
      const result = await nativeModule.login();
      log('loginResult:', { tesselId: result.tesselId, idp: result.idp });
      return result;
    });
  }

  logout() {
    return this.afterStart('logout', async () => {
      await nativeModule.logout();
    });
  }

  purchase({ orderToken }: Partial<Argument<'purchase'>>) {
    return this.afterStart('purchase', async () =>
      nativeModule.purchase({ orderToken: required(orderToken, 'orderToken') }),
    );
  }

  authRealName() {
    return this.afterStart('authRealName', () => nativeModule.authRealName());
  }

  checkAnnouncements(options: Argument<'checkAnnouncements'>) {
    return this.afterStart('checkAnnouncements', () => nativeModule.checkAnnouncements(options));
  }

  openAnnouncements(options: Argument<'openAnnouncements'>) {
    return this.afterStart('openAnnouncements', () => nativeModule.openAnnouncements(options));
  }

  userSet({ userId, token, appVersion }: Argument<'userSet'>) {
    return this.afterStart('userSet', () => nativeModule.userSet({ userId, token, appVersion }));
  }

  track({ eventName, properties }: Argument<'track'>) {
    return this.afterStart('track', async () => {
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
    return this.afterStart('openShortLink', async () => {
      const result = await nativeModule.openShortLink({
        shortLink: required(shortLink, 'shortLink'),
        gameData: { server_id: SDK_SERVER_ID, ...gameData },
      });
      return { success: typeof result?.success === 'boolean' ? result.success : true };
    });
  }

  getDownloadUrl() {
    return this.afterStart('getDownloadUrl', () => nativeModule.getDownloadUrl());
  }
}

/** The publisher's SDK: sign-in, payment, real-name check, announcements and usage events. */
export const TesselSDKService = new SDKService();
