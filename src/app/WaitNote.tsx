import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useEffect } from 'react';

import { longWaitAtom, startWaiting, stopWaiting } from '@/api/client/longWaits';
import { useTranslations } from '@/i18n/useTranslations';
import { after } from '@/platform/after';
import { coverNoteAtom, globalLoading } from '@/ui/dialogs/globalLoading';

const SHORT_WAIT = 5_000;

const texts = { repetition: 'ui.retrying', picture: 'ui.sending_picture' } as const;

/** Tells whoever waits behind the overlay what takes so long, and how to stop waiting. */
export function WaitNote() {
  const reason = useAtomValue(longWaitAtom);
  const setNote = useSetAtom(coverNoteAtom);
  const { translations } = useTranslations();
  const text = reason && translations[texts[reason]];
  const store = useStore();

  // At once, since the change for which the overlay rises begins in the same moment.
  useEffect(() => {
    const look = () => {
      if (store.get(globalLoading)) startWaiting();
    };
    return store.sub(globalLoading, look);
  }, [store]);

  useEffect(() => {
    if (!text) return undefined;
    const callOff = after(SHORT_WAIT, () => setNote({ text, end: stopWaiting }));
    return () => {
      callOff();
      setNote(null);
    };
  }, [text, setNote]);
  return null;
}
