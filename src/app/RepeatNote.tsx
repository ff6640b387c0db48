import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';

import { isRepeatingAtom, stopRepeating } from '@/api/client/repeatedRequests';
import { useTranslations } from '@/i18n/useTranslations';
import { after } from '@/platform/after';
import { coverNoteAtom } from '@/ui/dialogs/globalLoading';

const SHORT_WAIT = 5_000;

/** Tells whoever waits behind the overlay that a change is being sent again, and how to stop waiting. */
export function RepeatNote() {
  const isRepeating = useAtomValue(isRepeatingAtom);
  const setNote = useSetAtom(coverNoteAtom);
  const text = useTranslations().translations['ui.retrying'];

  useEffect(() => {
    if (!isRepeating) return undefined;
    const callOff = after(SHORT_WAIT, () => setNote({ text, end: stopRepeating }));
    return () => {
      callOff();
      setNote(null);
    };
  }, [isRepeating, setNote, text]);
  return null;
}
