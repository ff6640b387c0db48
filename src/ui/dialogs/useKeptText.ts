import { useEffect, useEffectEvent, useState } from 'react';

import { jsonStorage } from '@/platform/useStorage';

const keyOf = (name: string) => `editedText-${name}`;

type Kept = { original: string; text: string };

type KeptText = {
  /** The text as the service has it. */
  original: string;
  /** What to begin with, where an earlier attempt could not be saved. */
  draft?: string;
  /** Under this name the phone keeps each letter, until `forgetText`. */
  name?: string;
};

/** For a text that was saved or given up. */
export const forgetText = (name: string) => void jsonStorage.removeData(keyOf(name));

/**
 * A text that is being changed. It outlasts the app, which may be closed before the service has it, but
 * not a change of the original on another phone: that would be undone unseen.
 */
export function useKeptText({ original, draft = original, name }: KeptText) {
  const [text, setText] = useState(draft);

  const goOn = useEffectEvent((kept: Kept | null | undefined) => {
    if (kept?.original === original && text === draft) setText(kept.text);
  });
  useEffect(() => {
    if (name) void jsonStorage.getData<Kept>(keyOf(name)).then((kept) => goOn(kept));
  }, [name]);

  function change(typed: string) {
    setText(typed);
    const value: Kept = { original, text: typed };
    if (name) void jsonStorage.setData({ key: keyOf(name), value });
  }
  return [text, change] as const;
}
