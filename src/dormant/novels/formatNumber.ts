import { humanize } from '@/i18n/humanize';

/** Uses the Korean units, since the page is in Korean. The largest one is 만. */
export const formatNumber = (count: number) =>
  count < 100_000_000 ? humanize(count, 'ko') : `${(Math.round(count / 1_000) / 10).toFixed(1)}만`;
