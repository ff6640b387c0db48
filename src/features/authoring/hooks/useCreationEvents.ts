import { useEffect } from 'react';

import { AnalyticsService } from '@/platform/AnalyticsService';

/** Reports that somebody began to write a character, and how long they took, whatever came of it. */
export function useCreationEvents({ isNew }: { isNew: boolean }) {
  useEffect(() => {
    const openedAt = Date.now();
    AnalyticsService.track('create_start', { is_new_character: isNew });
    return () =>
      AnalyticsService.track('create_breakoff', {
        creation_duration: Math.floor((Date.now() - openedAt) / 1000),
      });
  }, [isNew]);
}
