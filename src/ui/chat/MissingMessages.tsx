import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { accentOf } from '@/ui/theme/accentOf';
import { useConversationTheme } from '@/ui/theme/useAppearance';

type MissingMessagesProps = {
  /** Undefined or null while they are loading. */
  error: unknown;
  retry: () => Promise<unknown>;
};

/** Replaces messages that are still loading or could not be loaded. */
export function MissingMessages({ error, retry }: MissingMessagesProps) {
  const theme = useConversationTheme();
  if (error) {
    return <LoadFailure error={error} retry={retry} />;
  }
  return (
    <CustomActivityIndicator
      loading
      absoluteFill={false}
      iconColor={accentOf(theme)}
      style={{ flex: 1 }}
    />
  );
}
