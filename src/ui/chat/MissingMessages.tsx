import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { useConversationTheme } from '@/ui/theme/useAppearance';

type MissingMessagesProps = {
  hasFailed: boolean;
  retry: () => Promise<unknown>;
};

/** In place of messages that are still loading or could not be loaded. */
export function MissingMessages({ hasFailed, retry }: MissingMessagesProps) {
  const { screen } = useConversationTheme();
  if (hasFailed) {
    return <LoadFailure retry={retry} />;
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
