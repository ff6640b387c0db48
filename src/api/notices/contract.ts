export type NoticeCategory = 'versionUpdate' | 'event' | 'announcement';
export type NoticeTarget = 'app' | 'web' | 'server';
export type VersionUpdateStatus = 'upcoming' | 'inDevelopment' | 'underReview' | 'released';

/** What the service tells everybody: news, events, what a new version brings. */
export type Notice = {
  id: string;
  title: string;
  /** Headings, list items and paragraphs, one a line. */
  content?: string;
  createdAt: number;
  /** Newer services may have categories, targets and stages that this version doesn't know. */
  categoryIds?: (NoticeCategory | (string & {}))[];
  target?: NoticeTarget | (string & {});
  version?: string;
  versionUpdateStatus?: VersionUpdateStatus | (string & {});
};

export type NoticeContract = {
  'GET /notices': { query: { limit: number; from: number }; answer: Notice[] };
  'GET /notices/:id': { answer: Notice };
};
