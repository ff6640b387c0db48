type OpenAgain = () => Promise<unknown>;

/** Dialogs with texts that were refused after the person had left, by the id of their place. */
const waiting = new Map<string, readonly OpenAgain[]>();

export function keepForReturn(placeId: string, openAgain: OpenAgain) {
  waiting.set(placeId, [...(waiting.get(placeId) ?? []), openAgain]);
}

/** The person is back: the dialogs open, one after the other. */
export async function reopen(placeId: string) {
  const dialogs = waiting.get(placeId) ?? [];
  waiting.delete(placeId);
  for (const openAgain of dialogs) await openAgain();
}

/** Whoever signs in next must not meet them. */
export const forgetRefusedTexts = () => waiting.clear();
