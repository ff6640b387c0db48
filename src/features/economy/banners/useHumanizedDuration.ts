import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';

import type { LanguageCode } from '@/i18n/languages';

dayjs.extend(duration);
dayjs.extend(relativeTime);

/** All others read English. */
const dateLocales: Partial<Record<LanguageCode, string>> = {
  ko: 'ko',
  ja: 'ja',
  zh_Hant_TW: 'zh-tw',
  zh_CN: 'zh-cn',
  th: 'th',
  es: 'es',
};

/** How long it is until a date, in its largest unit: "5시간". Null for a date that has passed. */
export const useHumanizedDuration = ({ appLanguage }: { appLanguage: LanguageCode }) => ({
  getHumanizedDuration(target: Date): string | null {
    const rest = target.getTime() - Date.now();
    if (!(rest > 0)) return null;
    return dayjs
      .duration(rest)
      .locale(dateLocales[appLanguage] ?? 'en')
      .humanize();
  },
});
