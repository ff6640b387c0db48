import { shareLink } from '@/platform/shareLink';

import { useRequestGroupChatThreadDynamicLinkMutation } from '../api/mutations';

/** Shares the link of a room. Friends can join with it. */
export function useShareRoom(groupChatThreadId: string) {
  const { mutateAsync: requestLink } = useRequestGroupChatThreadDynamicLinkMutation();
  return async (invitation: { title: string; text: string }) => {
    const { shortLink } = await requestLink({ groupChatThreadId });
    await shareLink(shortLink, invitation);
  };
}
