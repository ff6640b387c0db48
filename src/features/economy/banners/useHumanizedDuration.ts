import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import relativeTime from 'dayjs/plugin/relativeTime';

import type { LanguageCode } from '@/i18n/languages';

dayjs.extend(duration);
dayjs.extend(relativeTime);

/** Where the library has another name for a language. */
const dateLocales: Partial<Record<LanguageCode, string>> = {
  zh_Hant_TW: 'zh-tw',
  zh_CN: 'zh-cn',
  pt: 'pt-br',
};

/** How long it is until a date, in its largest unit: "5시간". Null for a date that has passed. */
export const useHumanizedDuration = ({ appLanguage }: { appLanguage: LanguageCode }) => ({
  getHumanizedDuration(target: Date): string | null {
    const rest = target.getTime() - Date.now();
    if (!(rest > 0)) return null;
    return dayjs
      .duration(rest)
      .locale(dateLocales[appLanguage] ?? appLanguage)
      .humanize();
  },
});
