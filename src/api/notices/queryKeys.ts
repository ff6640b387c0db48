export const noticeQueryKeys = {
  hasNewNotices: () => ['hasNewNotices'],
  notice: (id: string) => ['notice', id],
  notices: (by: { limit: number }) => ['notices', by],
};
