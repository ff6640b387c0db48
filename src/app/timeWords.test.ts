import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';

import type { LanguageCode } from '@/i18n/languages';
import './timeWords';

dayjs.extend(duration);
dayjs.extend(relativeTime);

test.each<[LanguageCode, string, string]>([
  ['ko', '1시간', '5시간'],
  ['zh_CN', '1 小时', '5 小时'],
  ['zh_Hant_TW', '1 小時', '5 小時'],
  ['pt', 'uma hora', '5 horas'],
])('%s has its own words for hours', (code, one, five) => {
  const words = (hours: number) => dayjs.duration(hours, 'hours').locale(code).humanize();
  expect([words(1), words(5)]).toEqual([one, five]);
});
