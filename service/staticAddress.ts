/**
 * Seeded records show pictures of this service, which each client reaches under another host (the
 * page's own, a phone's tunnel). They are kept under a name that is put right on the way out.
 */
const STATIC = 'https://static.invalid/';

export const staticAddress = (name: string) => `${STATIC}${name}`;

/** JSON text as a client reads it that called the service at this origin. */
export const addressedFor = (text: string, origin: string) =>
  text.replaceAll(STATIC, `${origin}/static/`);
