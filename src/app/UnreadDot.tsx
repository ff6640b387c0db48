import { useHasUnreadNotifications } from '@/api/notifications/queries';
import { NotificationBadge } from '@/ui/layout/NotificationBadge';

/** On the tab that leads to the notifications. */
export function UnreadDot() {
  const { hasUnreadNotifications } = useHasUnreadNotifications();
  return hasUnreadNotifications && <NotificationBadge />;
}
