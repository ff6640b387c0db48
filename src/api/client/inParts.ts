/** The address of a request has room for so many ids, however long they are. */
const MOST_IDS = 50;

/** For one request about many records, whose ids stand in its address: sends it for some at a time. */
export async function inParts(
  ids: readonly string[],
  send: (part: string[]) => Promise<unknown>,
): Promise<void> {
  for (let from = 0; from < ids.length; from += MOST_IDS) {
    await send(ids.slice(from, from + MOST_IDS));
  }
}
