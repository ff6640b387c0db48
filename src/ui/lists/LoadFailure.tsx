import { isMissing, isRetired } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';
import { silenceSentence } from '@/ui/toasts/errorSentence';

import { ListNotice } from './ListNotice';

type LoadFailureProps = {
  /** Replaces the usual sentence. */
  text?: string;
  /**
   * The error of the request. The sentence says if there was no connection. If another try can't
   * help, there is no button for it.
   */
  error?: unknown;
  /** True if the request was for one record. A list can't be gone, whatever the service says. */
  canBeGone?: boolean;
  retry: () => Promise<unknown>;
  /** For pages with their own colours. */
  color?: string;
};

/** Replaces content that could not be loaded. */
export function LoadFailure({ text, error, canBeGone = false, retry, color }: LoadFailureProps) {
  const { translations } = useTranslations();
  const isGone = canBeGone && isMissing(error);
  const sentence = isGone
    ? translations['ui.error.not_found']
    : (silenceSentence(error, translations) ?? translations['ui.load_failed']);
  return (
    <ListNotice
      text={text ?? sentence}
      action={isGone || isRetired(error) ? undefined : translations['ui.retry']}
      onPress={retry}
      isCentred
      color={color}
    />
  );
}
