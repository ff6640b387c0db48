import {
  useCreateChatbotNovelInterestMutation,
  useDeleteChatbotNovelInterestMutation,
  useMyChatbotNovelInterests,
} from '@/api/novels/interests';
import { useToast } from '@/ui/toasts/useToast';

import { novelTexts } from '../texts';

/** Whether the reader keeps a novel, and the press that changes it. */
export function useHandleChatbotNovelInterest({ novelId }: { novelId: string }) {
  const toast = useToast();
  const { data: interests } = useMyChatbotNovelInterests();
  const { mutateAsync: add } = useCreateChatbotNovelInterestMutation();
  const { mutateAsync: remove } = useDeleteChatbotNovelInterestMutation();
  const isInterested = interests?.some((interest) => interest.novelId === novelId);

  async function handleToggleInterest() {
    await (isInterested ? remove({ novelId }) : add({ novelId }));
    toast.show({ message: novelTexts.interest[isInterested ? 'removed' : 'added'] });
  }

  return { isInterested, handleToggleInterest };
}
