import { useAuthUser } from '@/api/session/authState';
import { useUpdateUserMutation } from '@/api/users/mutations';
import { useChatbotName } from '@/entities/character/useChatbotName';
import { novelTexts } from '@/features/novels/texts';
import { fixedTexts } from '@/i18n/fixedTexts';
import { fitParticlesByNickname } from '@/i18n/koreanParticles';
import { GeneralInputModal } from '@/ui/dialogs/GeneralInputModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useReword } from '@/ui/dialogs/useReword';

const LONGEST_NICKNAME = 20;

/**
 * Asks the reader for a name, in the words of a character. The name becomes the person's nickname
 * in the whole app.
 */
export function useAskReaderName(chatbotId: string) {
  const characterName = useChatbotName(chatbotId) || fixedTexts.names.characterName;
  const nickname = useAuthUser()?.nickname ?? '';
  const reword = useReword();
  const { show } = useAsyncModal(GeneralInputModal);
  const { mutateAsync: updateUser } = useUpdateUserMutation();
  const { title, description } = novelTexts.cover.name;

  /** Resolves with true if the reader has a name now. */
  return () =>
    reword<string>({
      ask: (draft) =>
        show({
          title: fitParticlesByNickname(characterName, title),
          description: fitParticlesByNickname(characterName, description),
          initialValue: nickname,
          draft,
          maxLength: LONGEST_NICKNAME,
          darkMode: true,
        }),
      save: async (name) => name === nickname || updateUser({ nickname: name }),
    });
}
