import { isMissing, isRetired } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';

import { ListNotice } from './ListNotice';

type LoadFailureProps = {
  /** Another sentence than the usual one. */
  text?: string;
  /** Of the request. Where another try cannot help, none is offered. */
  error?: unknown;
  /** A record was asked for. A list cannot be gone, whatever the service says. */
  canBeGone?: boolean;
  retry: () => Promise<unknown>;
  /** On a page with colours of its own. */
  color?: string;
};

/** Stands in place of what could not be loaded. */
export function LoadFailure({ text, error, canBeGone = false, retry, color }: LoadFailureProps) {
  const { translations } = useTranslations();
  const isGone = canBeGone && isMissing(error);
  return (
    <ListNotice
      text={text ?? translations[isGone ? 'ui.error.not_found' : 'ui.load_failed']}
      action={isGone || isRetired(error) ? undefined : translations['ui.retry']}
      onPress={retry}
      isCentred
      color={color}
    />
  );
}
