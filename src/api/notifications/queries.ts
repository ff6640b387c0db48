import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useOffsetPages } from '../cache/useOffsetPages';
import { serviceTime } from '../client/serviceTime';
import { useAuthUser } from '../session/authState';
import { useUpdateUserMutation } from '../users/mutations';
import { notificationQueryKeys } from './queryKeys';
import { getNotifications } from './requests';

export const useNotifications = ({ limit = 20 }: { limit?: number } = {}) =>
  useOffsetPages({
    queryKey: notificationQueryKeys.notifications(),
    fetchPage: (from) => getNotifications({ limit, from }),
  });

/**
 * Whether something has come since the person opened their notifications. It is asked whenever they
 * come back to the app, so it reads the newest one alone and not the list.
 */
export function useHasUnreadNotifications() {
  const { data: newest = 0, refetch } = useQuery({
    queryKey: notificationQueryKeys.newestNotification(),
    queryFn: async () => (await getNotifications({ limit: 1 }))[0]?.createdAt ?? 0,
  });
  const user = useAuthUser();
  return {
    hasUnreadNotifications: user !== null && newest > (user.lastNotificationReadAt ?? 0),
    refetch,
  };
}

/** For the screen that shows them: marks the notifications as read, also those that come meanwhile. */
export function useReadNotifications(newest = 0) {
  const { mutate: updateUser } = useUpdateUserMutation({ failure: null });
  const readAt = useAuthUser()?.lastNotificationReadAt ?? 0;
  const isOpened = useRef(false);

  const mark = useEffectEvent(() => {
    if (isOpened.current && newest <= readAt) return;
    isOpened.current = true;
    updateUser({ lastNotificationReadAt: Math.max(serviceTime(), newest) });
  });
  useEffect(() => mark(), [newest]);
}
