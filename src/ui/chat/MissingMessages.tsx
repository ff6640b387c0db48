import { useTranslations } from '@/i18n/useTranslations';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ListNotice } from '@/ui/lists/ListNotice';
import { useConversationTheme } from '@/ui/theme/useAppearance';

type MissingMessagesProps = {
  hasFailed: boolean;
  retry: () => Promise<unknown>;
};

/** In place of messages that are still loading or could not be loaded. */
export function MissingMessages({ hasFailed, retry }: MissingMessagesProps) {
  const { translations } = useTranslations();
  const { screen } = useConversationTheme();
  if (hasFailed) {
    return (
      <ListNotice
        text={translations['ui.load_failed']}
        action={translations['ui.retry']}
        onPress={retry}
      />
    );
  }
  return (
    <CustomActivityIndicator
      loading
      absoluteFill={false}
      iconColor={screen.text._50}
      style={{ flex: 1 }}
    />
  );
}
