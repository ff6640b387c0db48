import type { QueryClient } from '@tanstack/react-query';

import { prefetchDailyCheckIn } from '../rewards/queries';
import { prefetchChatbotThreads } from '../threads/queries';

/** What the first screen shows is on its way before there is a screen. */
export function sendForFirstScreen(client: QueryClient) {
  void prefetchChatbotThreads(client);
  void prefetchDailyCheckIn(client);
}
