import { notifyManager, QueryClient } from '@tanstack/react-query';

import { queryDefaults } from '@/api/cache/queryDefaults';

// By default updates wait for a timer, which delays a sent message by some frames.
notifyManager.setScheduler(queueMicrotask);

export const queryClient = new QueryClient({ defaultOptions: queryDefaults });
