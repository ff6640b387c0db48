/**
 * Seeded records contain addresses of this service, which differ for each client: the page's own
 * host, or a phone's tunnel. They are stored with this host name, which is replaced in every
 * answer.
 */
const STATIC = 'https://static.invalid/';

export const staticAddress = (name: string) => `${STATIC}${name}`;

/** JSON text as a client reads it that called the service at this origin. */
export const addressedFor = (text: string, origin: string) =>
  text.replaceAll(STATIC, `${origin}/static/`);
