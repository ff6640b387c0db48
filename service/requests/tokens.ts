import { createHmac } from 'node:crypto';

import { developmentKeys } from './keys';

/**
 * Identity tokens contain the account id and a signature, so that they stay valid when the service
 * restarts during development.
 */
const sealOf = (userId: string) =>
  createHmac('sha256', developmentKeys.secretAccessKey).update(userId).digest('base64url');

export const tokenFor = (userId: string) =>
  `${Buffer.from(userId).toString('base64url')}.${sealOf(userId)}`;

export function accountOf(token: string | undefined): string | undefined {
  const [name = '', seal] = token?.split('.') ?? [];
  const userId = Buffer.from(name, 'base64url').toString();
  return seal && seal === sealOf(userId) ? userId : undefined;
}

/** The real-name check adds the age that it found to the token. */
export const ageOf = (token: string): number | undefined =>
  Number(token.split('.')[2]) || undefined;
