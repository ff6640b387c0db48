import { nativeApplicationVersion } from 'expo-application';

import { TesselSDKService } from '../publisher-sdk/TesselSDKService';
import { isProduction } from '../settings';
import type { AnalyticsEvents } from './events';

type Properties<Name extends keyof AnalyticsEvents> = AnalyticsEvents[Name] extends undefined
  ? []
  : [properties: AnalyticsEvents[Name]];

/** Reports what people do in the app to the publisher. Only the production flavour sends anything. */
class Analytics {
  private readonly skip = !isProduction();

  /** A failure ends the sign-in that asked for it. */
  async identify({ userId, token }: { userId: string; token: string }) {
    if (this.skip) return;
    await TesselSDKService.userSet({ userId, token, appVersion: nativeApplicationVersion });
  }

  screen(name: string, properties?: Record<string, unknown>) {
    this.send(`${name}Screen`, properties);
  }

  track<Name extends keyof AnalyticsEvents>(eventName: Name, ...[properties]: Properties<Name>) {
    this.send(eventName, properties);
  }

  async signUp(method: string) {
    if (!this.skip) await TesselSDKService.track({ eventName: 'signUp', properties: { method } });
  }

  async signIn(method: string) {
    if (!this.skip) await TesselSDKService.track({ eventName: 'signIn', properties: { method } });
  }

  async signOut() {
    if (!this.skip) await TesselSDKService.track({ eventName: 'signOut' });
  }

  /** Nobody waits for an event, and nobody suffers from its loss. */
  private send(eventName: string, properties?: object) {
    if (this.skip) return;
    TesselSDKService.track({ eventName, properties }).catch((error: unknown) =>
      console.error('AnalyticsService.track', error),
    );
  }
}

export const AnalyticsService = new Analytics();
