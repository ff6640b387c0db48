import { type ReactNode, useState } from 'react';

import { serviceTime } from '@/api/client/serviceTime';
import { useTranslations } from '@/i18n/useTranslations';
import { useHasPassed } from '@/platform/useHasPassed';
import { ThemedText } from '@/ui/text/ThemedText';

const PATIENCE = 3000;

type SendingMarkProps = {
  /** When it was sent: who comes back later has waited already. */
  since: number;
  color: string;
  /** Stands in its place until then. */
  children?: ReactNode;
};

/** Shown after a while without an answer of the service, as in a tunnel. */
export function SendingMark({ since, color, children }: SendingMarkProps) {
  const { translations } = useTranslations();
  const [wait] = useState(() => Math.max(0, since + PATIENCE - serviceTime()));
  const isSlow = useHasPassed(wait);
  if (!isSlow) return children;
  return (
    <ThemedText role="status" variant="p10" color={color}>
      {translations['ui.message.sending']}
    </ThemedText>
  );
}
