import { useMutation } from '@tanstack/react-query';

import type { Chatbot } from '@/api/chatbots/contract';
import { useDeleteChatbotMutation } from '@/api/chatbots/mutations';
import { getUserChatbots } from '@/api/chatbots/requests';
import { isRefusal } from '@/api/client/ApiError';
import { getAuthUser, useAuthUserId } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { useToast } from '@/ui/toasts/useToast';

import type { Creation } from '../form/chatbotFormValues';
import { draft } from '../form/deviceForms';
import { removeHalfMade } from '../form/saveChatbot';

/** The pauses between them grow, so that they last for about three minutes. */
const MOST_RETRIES = 10;

type Leftovers = { creation: Creation; isKept: (chatbot: Chatbot) => boolean };

/** What the creation of a character leaves on the service is cleared up while the person goes on. */
export function useCreationLeftovers() {
  const uid = useAuthUserId();
  const { translations } = useTranslations();
  const toast = useToast();
  const { mutateAsync: remove } = useDeleteChatbotMutation();
  const { mutateAsync: clear } = useMutation({
    meta: { failure: null },
    mutationFn: ({ creation, isKept }: Leftovers) =>
      removeHalfMade(
        {
          findOwn: () => getUserChatbots(uid),
          remove: (chatbotId) => remove({ chatbotId }),
        },
        creation,
        isKept,
      ),
    retry: (failures, error) =>
      failures < MOST_RETRIES && !isRefusal(error) && getAuthUser()?.id === uid,
  });

  return {
    /** After a character is saved: its twins go. */
    clearTwins: (creation: Creation) =>
      clear({ creation, isKept: ({ id }) => id === creation.chatbotId }).catch(() => undefined),

    /** After its form was given up: the character goes too, unless the draft will go on with it. */
    async giveUp(creation: Creation) {
      const kept = (await draft.read())?.creation;
      const isNeeded = kept?.askedWithImage === creation.askedWithImage;
      const isWhole = await clear({ creation, isKept: () => isNeeded }).catch(() => false);
      if (isWhole) toast.show({ message: translations['ui.character.already_saved'] });
    },
  };
}
