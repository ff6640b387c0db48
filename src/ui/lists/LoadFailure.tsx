import { isRetired } from '@/api/client/ApiError';
import { useTranslations } from '@/i18n/useTranslations';

import { ListNotice } from './ListNotice';

type LoadFailureProps = {
  /** Another sentence than the usual one. */
  text?: string;
  /** Of the request. Where nothing will ever answer, no other try is offered. */
  error?: unknown;
  retry: () => Promise<unknown>;
  /** On a page with colours of its own. */
  color?: string;
};

/** Stands in place of what could not be loaded. */
export function LoadFailure({ text, error, retry, color }: LoadFailureProps) {
  const { translations } = useTranslations();
  return (
    <ListNotice
      text={text ?? translations['ui.load_failed']}
      action={isRetired(error) ? undefined : translations['ui.retry']}
      onPress={retry}
      isCentred
      color={color}
    />
  );
}
