import { deviceStorage } from '@/platform/deviceStorage';

import type { RequestStep } from './HttpClient';

/** Reads the token for each request, so that signing in or out takes effect at once. */
export const authMiddleware: RequestStep = (next) => async (address, settings) => {
  const stored = await deviceStorage.getItem('cnTesselToken');
  if (!stored) return next(address, settings);
  const token = JSON.parse(stored) as string;
  return next(address, {
    ...settings,
    headers: { ...settings.headers, 'x-auth-token': `Bearer ${token}` },
  });
};
