import type { Context } from 'hono';

import { Refusal } from './Refusal';

const ownNames = ['localhost', '127.0.0.1', '[::1]'];

const nameIn = (address: string) => (URL.canParse(address) ? new URL(address).hostname : '');

export const isThisMachine = (address: string) => ownNames.includes(nameIn(address));

/**
 * Every page in a browser can send requests to this machine. If its own host name leads here, it can even
 * read the answers. So this refuses requests of foreign pages, which the browser marks with their origin.
 */
export function refuseForeignPages({ req }: Context) {
  const origin = req.header('origin');
  if (origin !== undefined && nameIn(origin) !== nameIn(req.url)) {
    throw new Refusal(403, 'FORBIDDEN');
  }
}
