import type { ChatbotMessage } from '@/api/messages/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';

import { isSlowToRepeat } from '../isSlowToRepeat';

/** At night this mode answers slowly. So stopping a reply needs a confirmation then. */
export function use10JamBusyHour() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(AgreeModal);
  return {
    async showBusyHourOnAbortModal(message: ChatbotMessage): Promise<boolean> {
      if (!isSlowToRepeat(message, new Date())) return true;
      const answer = await askOrNull(
        show({
          title: translations['busyhour.abort.modal.title'],
          desc: translations['busyhour.abort.modal.desc'],
          buttonTitle: translations['busyhour.abort.modal.button'],
          showCancelButton: true,
        }),
      );
      return answer !== null;
    },
  };
}
