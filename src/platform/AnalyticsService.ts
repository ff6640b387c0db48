import * as Application from 'expo-application';

import { TesselSDKService } from './publisher-sdk/TesselSDKService';
import { isProduction } from './settings';

type Properties = Record<string, unknown>;

const log = (...details: unknown[]) => console.info('AnalyticsService', ...details);

/** Usage events. Only the production flavour sends them. */
class Analytics {
  readonly appVersion = Application.nativeApplicationVersion;
  readonly skip = !isProduction();

  async identify({ userId, token }: { userId: string; token: string }): Promise<void> {
    if (this.skip) return;
    await TesselSDKService.userSet({ userId, token, appVersion: this.appVersion });
  }

  screen(name: string, properties?: Properties) {
    this.track(`${name}Screen`, properties);
  }

  /** Returns at once and never fails: no event is worth a person's time. */
  track(eventName: string, properties?: Properties) {
    if (this.skip) return;
    TesselSDKService.track({ eventName, properties }).catch((error: unknown) =>
      console.error('AnalyticsService.track', error),
    );
  }

  signUp = (method: string) => this.report('signUp', { method });
  signIn = (method: string) => this.report('signIn', { method });
  signOut = () => this.report('signOut');

  private async report(eventName: string, properties?: Properties): Promise<void> {
    if (this.skip) return;
    log(eventName, properties);
    await TesselSDKService.track({ eventName, properties });
  }
}

export const AnalyticsService = new Analytics();
