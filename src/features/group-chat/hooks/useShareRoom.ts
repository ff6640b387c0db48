import { useRequestGroupChatThreadDynamicLinkMutation } from '@/api/group-chats/mutations';
import { shareLink } from '@/platform/shareLink';

/** Gives the link of a room to friends, who can join by it. */
export function useShareRoom(groupChatThreadId: string) {
  const { mutateAsync: requestLink } = useRequestGroupChatThreadDynamicLinkMutation();
  return async (invitation: { title: string; text: string }) => {
    const { shortLink } = await requestLink({ groupChatThreadId });
    await shareLink(shortLink, invitation);
  };
}
