import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { useConfirm } from '@/ui/dialogs/useConfirm';

import { useScreenNavigation } from './useScreenNavigation';

type LeaveQuestion = {
  title?: string;
  description?: string;
  confirmTitle?: string;
  cancelTitle?: string;
  /** Runs before the screen goes, when the person wants to lose their work. */
  onDiscard?: () => unknown;
};

/**
 * Asks before a screen with unsaved work is left: by its arrow, the back key, or a link to another
 * screen. The function that it gives leaves without a question, once the work is done.
 */
export function useLeaveQuestion(
  hasUnsavedWork: boolean,
  { onDiscard, ...words }: LeaveQuestion = {},
): () => void {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const confirm = useConfirm();
  const isAsking = useRef(false);
  const isDone = useRef(false);

  usePreventRemove(hasUnsavedWork, ({ data: { action } }) => {
    if (isDone.current) return navigation.dispatch(action);
    if (isAsking.current) return;
    isAsking.current = true;
    void confirm({
      title: translations['app.form.back_warning.title'],
      description: translations['app.form.back_warning.description'],
      confirmTitle: translations['app.form.back_warning.confirm'],
      isDestructive: true,
      ...words,
    }).then(async (isSure) => {
      isAsking.current = false;
      if (!isSure) return;
      await onDiscard?.();
      navigation.dispatch(action);
    });
  });

  return () => {
    isDone.current = true;
    navigation.goBack();
  };
}
