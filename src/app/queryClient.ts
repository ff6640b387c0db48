import { notifyManager, QueryClient } from '@tanstack/react-query';

import { queryDefaults } from '@/api/cache/queryDefaults';

// Of itself it waits for a timer, and a sent message is drawn some frames after the finger.
notifyManager.setScheduler(queueMicrotask);

export const queryClient = new QueryClient({ defaultOptions: queryDefaults });
