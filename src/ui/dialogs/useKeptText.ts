import { useEffect, useEffectEvent, useState } from 'react';

import { jsonStorage } from '@/platform/useStorage';

const keyOf = (name: string) => `editedText-${name}`;

/** For a text that was saved or given up. */
export const forgetText = (name: string) => void jsonStorage.removeData(keyOf(name));

/**
 * A text that is being changed. Under a `name` the phone keeps each letter until `forgetText`, since
 * the app may be closed before the service has the text.
 */
export function useKeptText(initial: string, name?: string) {
  const [text, setText] = useState(initial);

  const goOn = useEffectEvent((kept: unknown) => {
    if (typeof kept === 'string' && text === initial) setText(kept);
  });
  useEffect(() => {
    if (name) void jsonStorage.getData(keyOf(name)).then((kept) => goOn(kept));
  }, [name]);

  function change(typed: string) {
    setText(typed);
    if (name) void jsonStorage.setData({ key: keyOf(name), value: typed });
  }
  return [text, change] as const;
}
