import { QueryClient } from '@tanstack/react-query';

import { queryDefaults } from '@/api/cache/queryDefaults';

export const queryClient = new QueryClient({ defaultOptions: queryDefaults });
