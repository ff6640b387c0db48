import { SIGNING_CREDENTIALS } from '@/platform/settings';

import type { RequestStep } from './HttpClient';
import { signRequest } from './signRequest';

const scope = { region: 'cn-north-1', service: 'execute-api' };

export const awsSignMiddleware: RequestStep = (next) => async (address, settings) =>
  next(address, {
    ...settings,
    headers: signRequest({ ...settings, url: new URL(address) }, SIGNING_CREDENTIALS, scope),
  });
