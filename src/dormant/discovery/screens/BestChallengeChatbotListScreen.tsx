/*
 * Frames the full list of best characters with a header and a back button, and passes the screen's
 * parameters and a sound player on to the list, which does the rest.
 */
import { useTranslations } from '@/i18n/useTranslations';
import { useSoundPlay } from '@/ui/display/useSoundPlay';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { BestChallengeChatbotVerticalList } from '../components/BestChallengeChatbotVerticalList';

/** The list of all best characters. */
export function BestChallengeChatbotListScreen() {
  // The screen can be opened without parameters. Both values are then undefined, and the list is
  // drawn without a given category or order.
  const { category, sortBy } = useScreenParams('BestChallengeChatbotList') ?? {};
  const { translations } = useTranslations();
  const { playSound } = useSoundPlay();
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['BestChallengeChatbotListScreen.title']}
        leftComponent={<BackButton />}
      />
      <BestChallengeChatbotVerticalList
        from="list-screen"
        categoryOption={category}
        sortBy={sortBy}
        onPressVoicePreview={playSound}
      />
    </AppearanceSafeArea>
  );
}
