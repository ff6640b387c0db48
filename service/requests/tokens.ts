import { createHmac } from 'node:crypto';

import { developmentKeys } from './keys';

/**
 * Identity tokens contain the account id, the age where the real-name check has found one, and a
 * signature of both, so that they stay valid when the service restarts during development.
 */
const sealOf = (userId: string, age: string) =>
  createHmac('sha256', developmentKeys.secretAccessKey)
    .update(JSON.stringify([userId, age]))
    .digest('base64url');

export const tokenFor = (userId: string, age = '') =>
  `${Buffer.from(userId).toString('base64url')}.${sealOf(userId, age)}.${age}`;

export function readToken(token = ''): { userId: string; age?: number } | undefined {
  const [name = '', seal, age = ''] = token.split('.');
  const userId = Buffer.from(name, 'base64url').toString();
  return seal === sealOf(userId, age) ? { userId, age: Number(age) || undefined } : undefined;
}
