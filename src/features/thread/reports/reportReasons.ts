import type { TextKey } from '@/i18n/texts';

type ReportReason<Key extends string = string> = { key: Key; textKey: TextKey };

type ChatbotMessageReportReason =
  | 'mixedLanguage'
  | 'tooShortForLongSentenceMode'
  | 'systemMessageShownError'
  | 'sameResponse'
  | 'forgetPreviousContext'
  | 'forgetCurrentContext'
  | 'spellingErrors'
  | 'chattingETC';

type InnerThoughtsReportReason =
  'notCharacterInnerThoughts' | 'sameAsResponse' | 'mixedLanguage' | 'etc';

const messageReasons: readonly ReportReason<ChatbotMessageReportReason>[] = [
  { key: 'mixedLanguage', textKey: 'chatbotmessagereportmodal.mixedlanguage' },
  {
    key: 'tooShortForLongSentenceMode',
    textKey: 'chatbotmessagereportmodal.tooshortforlongsentencemode',
  },
  { key: 'systemMessageShownError', textKey: 'chatbotmessagereportmodal.systemmessageerror' },
  { key: 'sameResponse', textKey: 'chatbotmessagereportmodal.sameresponse' },
  { key: 'forgetPreviousContext', textKey: 'chatbotmessagereportmodal.forgetpreviouscontext' },
  { key: 'forgetCurrentContext', textKey: 'chatbotmessagereportmodal.forgetCurrentContext' },
  { key: 'spellingErrors', textKey: 'chatbotmessagereportmodal.spellingerror' },
  { key: 'chattingETC', textKey: 'chatbotmessagereportmodal.etc' },
];

export const innerThoughtsReasons: readonly ReportReason<InnerThoughtsReportReason>[] = [
  {
    key: 'notCharacterInnerThoughts',
    textKey: 'innerthoughtsreportmodal.notcharacterinnerthoughts',
  },
  { key: 'sameAsResponse', textKey: 'innerthoughtsreportmodal.sameasresponse' },
  { key: 'mixedLanguage', textKey: 'chatbotmessagereportmodal.mixedlanguage' },
  { key: 'etc', textKey: 'innerthoughtsreportmodal.etc' },
];

/** Modes that promise long replies. */
const longSentenceModes = ['7jam_long_sentence', '5jam_long_sentence'];

/** What can be wrong with a reply of this mode. */
export const messageReasonsFor = (messageModelType = ''): readonly ReportReason[] =>
  messageReasons.filter(
    ({ key }) =>
      key !== 'tooShortForLongSentenceMode' || longSentenceModes.includes(messageModelType),
  );

/** Reasons about which the person is asked for more. */
export const isContextReason = (key: string): boolean =>
  ['chattingETC', 'forgetCurrentContext', 'forgetPreviousContext'].includes(key);
