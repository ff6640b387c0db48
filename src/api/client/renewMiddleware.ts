import type { RequestStep } from './HttpClient';

/** Gets a new session token; tells whether it is worth asking again. */
type Renewal = () => Promise<boolean>;

let renew: Renewal | undefined;

/** Signing in is for `api/session` to do. The returned function takes the renewal back. */
export function renewSessionBy(renewal: Renewal): () => void {
  renew = renewal;
  return () => {
    if (renew === renewal) renew = undefined;
  };
}

/** Session tokens do not last. A request that was refused for its token goes out again with a new one. */
export const renewMiddleware: RequestStep = (next) => async (address, settings) => {
  const answer = await next(address, settings);
  const isSignIn = settings.method === 'POST' && new URL(address).pathname === '/me';
  if (answer.status !== 401 || isSignIn || !(await renew?.())) return answer;
  return next(address, settings);
};
