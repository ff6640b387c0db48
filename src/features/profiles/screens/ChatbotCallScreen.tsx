import { useChatbotVoice } from '@/api/voices/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { LoadFailure } from '@/ui/lists/LoadFailure';

import { CharacterCall } from '../components/CharacterCall';

/** A recorded call of a character, which rings like any other. */
export function ChatbotCallScreen() {
  const { chatbotId, voiceId } = useScreenParams('ChatbotCall');
  const { translations } = useTranslations();
  const { data: voice, isPending, error, refetch } = useChatbotVoice(chatbotId, voiceId);
  if (voice) return <CharacterCall voice={voice} />;
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['characterCall.menu.title']}
        leftComponent={<BackButton />}
      />
      {isPending ? (
        <CustomActivityIndicator loading absoluteFill={false} />
      ) : (
        <LoadFailure error={error} retry={refetch} />
      )}
    </AppearanceSafeArea>
  );
}
