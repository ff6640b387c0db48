import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { NotificationBadge } from '@/ui/layout/NotificationBadge';
import { ICON_CONTRAST, legible } from '@/ui/theme/legible';
import { useConversationTheme } from '@/ui/theme/useAppearance';

type ToLatestButtonProps = {
  /** All that are written, oldest first. */
  messages: readonly { id: string; createdAt: number }[];
  /** Gets the id of the first new message, if there is one. */
  goOn: (firstNewId?: string) => void;
};

/**
 * Leads back to the newest message. Also shows that new messages have arrived below: then the first
 * press leads to the first one of them.
 */
export function ToLatestButton({ messages, goOn }: ToLatestButtonProps) {
  const { screen } = useConversationTheme();
  const { translations } = useTranslations();
  const newestAt = messages.at(-1)?.createdAt ?? 0;
  const [seenUntil, setSeenUntil] = useState(newestAt);
  const firstNew = messages.find(({ createdAt }) => createdAt > seenUntil);

  function press() {
    setSeenUntil(newestAt);
    goOn(firstNew?.id);
  }

  return (
    <Touchable
      aria-label={translations[firstNew ? 'ui.message.new' : 'ui.message.to_latest']}
      onPress={press}
      style={[styles.button, { backgroundColor: screen.background._70 }]}
    >
      <SvgIcon
        name="chevron-down"
        size={20}
        color={legible(screen.text._10, screen.background._70, ICON_CONTRAST)}
      />
      {firstNew && <NotificationBadge size={10} style={styles.badge} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
  badge: { top: 0, right: 0 },
});
