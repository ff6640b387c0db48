import { useTranslations } from '@/i18n/useTranslations';

import { ListNotice } from './ListNotice';

type LoadFailureProps = {
  /** Another sentence than the usual one. */
  text?: string;
  retry: () => Promise<unknown>;
  /** On a page with colours of its own. */
  color?: string;
};

/** Stands in place of what could not be loaded, and offers another try. */
export function LoadFailure({ text, retry, color }: LoadFailureProps) {
  const { translations } = useTranslations();
  return (
    <ListNotice
      text={text ?? translations['ui.load_failed']}
      action={translations['ui.retry']}
      onPress={retry}
      color={color}
    />
  );
}
