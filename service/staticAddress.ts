/**
 * Records contain addresses of this service, but clients reach it by different hosts. So the records have
 * this host name, and each answer has the one that its client has called.
 */
const SERVICE = 'https://service.invalid';

export const ownAddress = (path: string) => `${SERVICE}${path}`;

export const staticAddress = (name: string) => ownAddress(`/static/${name}`);

/** Writes the right addresses into a JSON text, for a client that has called the service at this origin. */
export const addressedFor = (text: string, origin: string) =>
  // The client chooses the origin. As a plain text, `$'` in it would stand for all that follows.
  text.replaceAll(SERVICE, () => origin);

/** The reverse: makes the text from this client ready to be stored. It contains addresses of uploaded pictures. */
export const storedFrom = (text: string, origin: string) =>
  text.replaceAll(`${origin}/`, `${SERVICE}/`);
