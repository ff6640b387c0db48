import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryDefaults } from '@/api/cache/queryDefaults';

// Notifies at once, so that `act` includes what a settled request changes.
notifyManager.setScheduler(queueMicrotask);

const forever = { gcTime: Infinity };

const newClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: { ...queryDefaults.queries, ...forever },
      mutations: { ...queryDefaults.mutations, ...forever },
    },
  });

/** For tests: a hook with a query cache of its own, or with that of a hook before it. */
export function renderWithCache<Result>(hook: () => Result, client = newClient()) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return { client, ...renderHook(hook, { wrapper }) };
}
