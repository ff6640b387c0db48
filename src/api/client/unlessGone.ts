import { httpClient } from './HttpClient';
import { untilGone } from './untilGone';
import { withId } from './withId';

/**
 * Asks for a record that may be gone. Then it fails as missing, also where the service says so by an
 * empty answer.
 *
 * Not for the person's own record: whose is gone is signed out.
 */
export const unlessGone = <Item extends { id: string }>(ask: () => Promise<Item>): Promise<Item> =>
  untilGone(async () => withId(await ask()), httpClient.askForOwnRecord);
