import { humanize } from '@/i18n/humanize';

/** In the Korean units of the page around it, of which the largest is 만. */
export const formatNumber = (count: number) =>
  count < 100_000_000 ? humanize(count, 'ko') : `${(Math.round(count / 1_000) / 10).toFixed(1)}만`;
