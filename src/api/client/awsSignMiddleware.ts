import { SIGNING_CREDENTIALS } from '@/platform/settings';

import type { ReceivedAnswer, RequestStep } from './HttpClient';
import { signRequest } from './signRequest';

const scope = { region: 'cn-north-1', service: 'execute-api' };

/** The service takes no signature that is older or newer by more than some minutes. */
const TOLERANCE = 60_000;

/** How far the service's clock is ahead of the phone's, which people set as they like. */
let lead = 0;

function readClock({ headers }: ReceivedAnswer) {
  const serviceTime = Date.parse(headers.get('date') ?? '');
  if (!Number.isNaN(serviceTime)) lead = serviceTime - Date.now();
}

export const awsSignMiddleware: RequestStep = (next) => async (address, settings) => {
  const send = async () => {
    const now = new Date(Date.now() + lead);
    const request = { ...settings, url: new URL(address) };
    const headers = signRequest(request, SIGNING_CREDENTIALS, scope, now);
    const answer = await next(address, { ...settings, headers });
    readClock(answer);
    return answer;
  };
  const assumed = lead;
  const answer = await send();
  const wasOutdated = answer.status === 403 && Math.abs(lead - assumed) > TOLERANCE;
  return wasOutdated ? send() : answer;
};
