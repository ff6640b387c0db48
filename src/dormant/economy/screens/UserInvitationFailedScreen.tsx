/*
 * Turns the refusal reason from the route params into a sentence, and leads back to the main tab
 * on confirmation.
 */
import { economyTexts } from '@/features/economy/texts';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ThemedText } from '@/ui/text/ThemedText';

import { ReferrerCodePage } from '../components/ReferrerCodePage';

const { reasons, title, unknown } = economyTexts.refusal;

/**
 * A map finds only the listed reasons, while a plain object would also find inherited names such
 * as `toString`. Its key type admits undefined, so missing params simply lead to `unknown`.
 */
const sentences = new Map<string | undefined, string>(Object.entries(reasons));

/** Says why the code of a friend is not valid. */
export function UserInvitationFailedScreen() {
  const params = useScreenParams('UserInvitationFailed');
  const navigation = useScreenNavigation();
  return (
    <ReferrerCodePage
      title={title}
      titleVariant="h20"
      onConfirm={() => navigation.popTo('MainTab', { screen: 'ChatbotTab' })}
    >
      <ThemedText>{sentences.get(params?.reason) ?? unknown}</ThemedText>
    </ReferrerCodePage>
  );
}
