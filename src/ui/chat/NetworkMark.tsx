import { onlineManager } from '@tanstack/react-query';
import { type ReactNode, useSyncExternalStore } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { ThemedText } from '@/ui/text/ThemedText';

type NetworkMarkProps = {
  color: string;
  /** Shown while the phone has a network. */
  children?: ReactNode;
};

/** The mark of something that goes on by itself as soon as the phone has a network again. */
export function NetworkMark({ color, children }: NetworkMarkProps) {
  const { translations } = useTranslations();
  const isOnline = useSyncExternalStore(onlineManager.subscribe, () => onlineManager.isOnline());
  if (isOnline) return children;
  return (
    <ThemedText role="status" variant="p10" color={color}>
      {translations['ui.message.waiting_for_network']}
    </ThemedText>
  );
}
