import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useTranslations } from '@/i18n/useTranslations';
import { useTellFailure } from '@/ui/toasts/useTellFailure';
import { useToast } from '@/ui/toasts/useToast';

import { askOrNull } from './asyncModals';

type Rewording<Answer> = {
  /** Of what is reworded. While one wording of it is being saved, no other is begun. */
  id?: string;
  /** Shows a dialog. `draft` is the answer that could not be saved, for the dialog to begin with. */
  ask: (draft?: Answer) => Promise<Answer>;
  save: (answer: Answer) => Promise<unknown>;
  /** Shown once it is saved. */
  success?: string;
};

/** A screen that people may leave before their text is saved. */
export type RewordingPlace = { id: string; name: string };

const beingSaved = new Set<string>();
/** Dialogs with texts that were refused after the person had left, by the id of their place. */
const waiting = new Map<string, (() => Promise<unknown>)[]>();

async function reopen(placeId: string) {
  const dialogs = waiting.get(placeId) ?? [];
  waiting.delete(placeId);
  for (const open of dialogs) await open();
}

/**
 * Changes a text in a dialog. If it could not be saved, the person is told and the dialog opens again
 * with it, until they cancel. With a `place`, the dialog waits for those who have gone elsewhere.
 * Answers whether it was saved.
 */
export function useReword(place?: RewordingPlace) {
  const { translations } = useTranslations();
  const toast = useToast();
  const tellFailure = useTellFailure();
  const navigation = useNavigation();
  const isHere = useIsFocused();
  const placeId = place?.id ?? '';

  useEffect(() => {
    if (isHere) void reopen(placeId);
  }, [isHere, placeId]);

  return async function reword<Answer>({
    id,
    ask,
    save,
    success,
  }: Rewording<Answer>): Promise<boolean> {
    if (id && beingSaved.has(id)) {
      toast.show({ message: translations['ui.still_saving'] });
      return false;
    }

    function askAgain(error: unknown, refused: Answer) {
      tellFailure(error);
      return askOrNull(ask(refused));
    }

    async function saveOrAskAgain(first: Answer | null): Promise<boolean> {
      let answer = first;
      while (answer !== null) {
        const refused = answer;
        try {
          if (id) beingSaved.add(id);
          await save(answer).finally(() => id && beingSaved.delete(id));
          if (success) toast.show({ message: success });
          return true;
        } catch (error) {
          if (place && !navigation.isFocused()) {
            const message = fillPlaceholders(translations['ui.rewording_refused'], place);
            toast.show({ message, status: 'error' });
            const open = async () => saveOrAskAgain(await askAgain(error, refused));
            waiting.set(placeId, [...(waiting.get(placeId) ?? []), open]);
            return false;
          }
          answer = await askAgain(error, refused);
        }
      }
      return false;
    }
    return saveOrAskAgain(await askOrNull(ask()));
  };
}
