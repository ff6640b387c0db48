import type { QueryClient } from '@tanstack/react-query';

import { chatbotThreadSettings } from '@/api/operations/queries';

/**
 * Loads the scores of the levels in advance. If they came late, the first room would show 0% for a
 * moment, as if the person had to begin their level anew.
 */
export const prepareRooms = (client: QueryClient) =>
  void client.prefetchQuery(chatbotThreadSettings);
