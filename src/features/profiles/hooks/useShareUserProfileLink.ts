import { useRequestUserDynamicLink } from '@/api/users/mutations';
import { shareLink } from '@/platform/shareLink';

export function useShareUserProfileLink({ userId }: { userId: string }) {
  const { mutateAsync: requestLink } = useRequestUserDynamicLink();

  async function handlePressShare() {
    const { shortLink } = await requestLink({ userId });
    await shareLink(shortLink);
  }
  return { handlePressShare };
}
