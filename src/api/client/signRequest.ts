import { Sha256 } from '@aws-crypto/sha256-js';
import { SignatureV4 } from '@smithy/signature-v4';

import { SIGNING_CREDENTIALS } from '@/platform/settings';

import type { RequestStep } from './HttpClient';

const signer = new SignatureV4({
  credentials: SIGNING_CREDENTIALS,
  region: 'cn-north-1',
  service: 'execute-api',
  sha256: Sha256,
});

/** Signs each request by AWS Signature Version 4. */
export const awsSignMiddleware: RequestStep = (next) => async (address, settings) => {
  const url = new URL(address);
  const signed = await signer.sign({
    method: settings.method,
    protocol: url.protocol,
    hostname: url.hostname,
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: { host: url.host, ...settings.headers },
    body: settings.body,
  });
  return next(address, { ...settings, headers: signed.headers });
};
