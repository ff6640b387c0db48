import { StackActions, usePreventRemove, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { useConfirm } from './useConfirm';

type LeaveQuestion = {
  title?: string;
  description?: string;
  confirmTitle?: string;
  cancelTitle?: string;
  /** An attempt to save got no answer (`useCoveredSave`), so nobody knows whether anything is lost. */
  mayBeSaved?: boolean;
  /** Asks in the screen's own way, and answers whether the person is sure. */
  ask?: () => Promise<boolean>;
  /** Runs before the screen goes, when the person wants to lose their work. */
  onDiscard?: () => unknown;
};

/** Screens that close because their work is done, whatever else was begun on them. */
const finishedScreens = new Set<string>();

/**
 * Asks before a screen with unsaved work is left: by its arrow, the back key, or a link to another
 * screen. The function that it gives leaves without a question, once the work is done.
 */
export function useLeaveQuestion(
  hasUnsavedWork: boolean,
  { ask, onDiscard, mayBeSaved = false, ...words }: LeaveQuestion = {},
): () => void {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const confirm = useConfirm();
  const { key } = useRoute();
  const close = useCloseScreen();
  const isAsking = useRef(false);

  usePreventRemove(hasUnsavedWork || mayBeSaved, ({ data: { action } }) => {
    if (finishedScreens.has(key)) {
      // Where several pieces of work lie on one screen, only the first may send the action on.
      const isOpen = navigation.getState().routes.some((route) => route.key === key);
      return isOpen ? navigation.dispatch(action) : undefined;
    }
    if (isAsking.current) return;
    isAsking.current = true;
    // The question is seen only where this screen is in front. Those above it have agreed to go, which
    // the action knows.
    const { key: target, index, routes } = navigation.getState();
    const above = index - routes.findIndex((route) => route.key === key);
    const uncover = { ...action, ...StackActions.pop(above), source: undefined, target };
    if (above > 0) navigation.dispatch(uncover);
    const question = {
      title: translations[mayBeSaved ? 'ui.may_be_saved' : 'app.form.back_warning.title'],
      description: translations['app.form.back_warning.description'],
      confirmTitle: translations['app.form.back_warning.confirm'],
      isDestructive: true,
      ...words,
    };
    void (ask ?? (() => confirm(question)))().then(async (isSure) => {
      isAsking.current = false;
      if (!isSure) return;
      await onDiscard?.();
      navigation.dispatch(action);
    });
  });

  return () => {
    finishedScreens.add(key);
    close();
  };
}
