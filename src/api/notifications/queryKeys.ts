export const notificationQueryKeys = {
  notifications: () => ['notifications'],
  newestNotification: () => ['newestNotification'],
};
