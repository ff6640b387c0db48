import { deviceStorage } from '@/platform/deviceStorage';

import type { RequestStep } from './HttpClient';

/** Adds the session token as it is stored now: sign-in and sign-out count from the next request on. */
export const authMiddleware: RequestStep = (next) => async (address, settings) => {
  const stored = await deviceStorage.getItem('cnTesselToken');
  if (!stored) return next(address, settings);
  const token = JSON.parse(stored) as string;
  return next(address, {
    ...settings,
    headers: { ...settings.headers, 'x-auth-token': `Bearer ${token}` },
  });
};
