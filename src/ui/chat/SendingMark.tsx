import type { ReactNode } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { useHasPassed } from '@/platform/useHasPassed';
import { ThemedText } from '@/ui/text/ThemedText';

const PATIENCE = 3000;

type SendingMarkProps = {
  color: string;
  /** Stands in its place until then. */
  children?: ReactNode;
};

/** Shown after a while without an answer of the service, as in a tunnel. */
export function SendingMark({ color, children }: SendingMarkProps) {
  const { translations } = useTranslations();
  const isSlow = useHasPassed(PATIENCE);
  if (!isSlow) return children;
  return (
    <ThemedText role="status" variant="p10" color={color}>
      {translations['ui.message.sending']}
    </ThemedText>
  );
}
