/*
 * Looks the novel up in the reader's list of interests and adds or removes it accordingly.
 */
import { novelTexts } from '@/features/novels/texts';
import { useToast } from '@/ui/toasts/useToast';

import {
  useCreateChatbotNovelInterestMutation,
  useDeleteChatbotNovelInterestMutation,
  useMyChatbotNovelInterests,
} from '../api/interests';

/** Says whether the reader is interested in a novel, and changes it. */
export function useHandleChatbotNovelInterest({ novelId }: { novelId: string }) {
  const toast = useToast();
  const { data: interests } = useMyChatbotNovelInterests();
  const { mutateAsync: add } = useCreateChatbotNovelInterestMutation();
  const { mutateAsync: remove } = useDeleteChatbotNovelInterestMutation();
  // Undefined until the list has loaded, and a toggle then adds.
  const isInterested = interests?.some((interest) => interest.novelId === novelId);

  async function handleToggleInterest() {
    await (isInterested ? remove({ novelId }) : add({ novelId }));
    // Runs only after the change succeeded. `isInterested` still holds the value from before it,
    // so the text fits what was done.
    toast.show({ message: novelTexts.interest[isInterested ? 'removed' : 'added'] });
  }

  return { isInterested, handleToggleInterest };
}
