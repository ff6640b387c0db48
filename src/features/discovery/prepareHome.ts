import type { QueryClient } from '@tanstack/react-query';

import { userBlockedChatbotsAll } from '@/api/blocks/queries';
import { prefetchPopularChatbots } from '@/api/chatbots/publicLists';
import { mainHashtags } from '@/api/hashtags/queries';

/** Sends for what the home tab opens with, so that a tap on it shows characters at once. */
export function prepareHome(client: QueryClient) {
  void prefetchPopularChatbots(client);
  void client.prefetchQuery(mainHashtags);
  void client.prefetchQuery(userBlockedChatbotsAll);
}
