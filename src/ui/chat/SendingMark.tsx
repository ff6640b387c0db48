import { type ReactNode, useState } from 'react';

import { serviceTime } from '@/api/client/serviceTime';
import { useTranslations } from '@/i18n/useTranslations';
import { useHasPassed } from '@/platform/useHasPassed';
import { ThemedText } from '@/ui/text/ThemedText';
import { NetworkMark } from './NetworkMark';

const PATIENCE = 3000;

type SendingMarkProps = {
  /**
   * The time at which the message was sent. People who come back later have already waited since
   * then.
   */
  since: number;
  color: string;
  /** Shown until the mark appears. */
  children?: ReactNode;
};

/** The mark of a message that waits for a network, or has waited some time for the service. */
export function SendingMark({ since, color, children }: SendingMarkProps) {
  const { translations } = useTranslations();
  const [wait] = useState(() => Math.max(0, since + PATIENCE - serviceTime()));
  const isSlow = useHasPassed(wait);
  return (
    <NetworkMark color={color}>
      {isSlow ? (
        <ThemedText role="status" variant="p10" color={color}>
          {translations['ui.message.sending']}
        </ThemedText>
      ) : (
        children
      )}
    </NetworkMark>
  );
}
