import { useState } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { IconButton } from '@/ui/controls/IconButton';
import { NetworkMark } from './NetworkMark';

type StopButtonProps = {
  color: string;
  stop: () => Promise<unknown>;
};

/** Stops a reply that is being written. */
export function StopButton({ color, stop }: StopButtonProps) {
  const { translations } = useTranslations();
  const [isAborting, setAborting] = useState(false);
  return (
    <>
      <IconButton
        name="stop-circle"
        label={translations['ui.stop_reply']}
        variant="naked"
        size={22}
        color={color}
        disabled={isAborting}
        onPress={() => {
          setAborting(true);
          return stop().finally(() => setAborting(false));
        }}
      />
      <NetworkMark color={color} />
    </>
  );
}
