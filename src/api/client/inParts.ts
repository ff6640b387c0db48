/** So many ids fit into the address of one request, however long they are. */
const MOST_IDS = 50;

/** Sends a request about many records in several parts, since their ids stand in its address. */
export async function inParts(
  ids: readonly string[],
  send: (part: string[]) => Promise<unknown>,
): Promise<void> {
  for (let from = 0; from < ids.length; from += MOST_IDS) {
    await send(ids.slice(from, from + MOST_IDS));
  }
}
