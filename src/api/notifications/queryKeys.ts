export const notificationQueryKeys = {
  notifications: () => ['notifications'],
};
