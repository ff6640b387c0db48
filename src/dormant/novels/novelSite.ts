import { NOVEL_SITE_URL } from '@/platform/settings';

const folder = `${NOVEL_SITE_URL}/sorrelwick/novels/`;

/** The web pages on which authors write their novels. */
export const novelSite = {
  start: `${folder}intro`,
  overview: `${folder}overview`,
  novel: (novelId: string) => folder + encodeURIComponent(novelId),
};
