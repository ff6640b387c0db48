import type { LanguageCode } from '../../../src/api/client/contract';
import { repliesIn } from '../repliesIn';
import type { Topic } from '../Voice';
import { distressIn, simplified } from './distressIn';
import { plainWords } from './distressTexts';

/** For so many replies after its plain words a character makes no small talk. */
const HUSH = 3;

/** What people may ask meanwhile, and get an answer to. */
const earnest: Topic[] = [
  ...(['real', 'who', 'life', 'age', 'job', 'tastes', 'dislikes', 'home', 'tale'] as const),
];

/** What the character has asked may be answered by a "yes" or a "no"; "no idea" is neither. */
const yes =
  /^\P{L}*(?:응|네|예|맞아|그래|はい|うん|ええ|そう|是(?!不)|嗯|[对對]|ใช่|อืม|(?:yes|yeah|yep|maybe|sometimes|si|sim|iya|ya|oui|ouais|ja|evet|vang|co)(?!\p{L}))/u;
const no =
  /^\P{L}*(?:아니|아뇨|いいえ|いや|ううん|違|ちが|不是|不会|不會|没有|沒有|ไม่ใช่|เปล่า|(?:no|nope|nah|not really|tidak|bukan|nggak|gak|nao|khong|non|nein|hayir|yok)(?! (?:lo )?(?:idea|se|so|sei|biet|tahu|tau)\b)(?!\p{L}))/u;

const languages = Object.keys(plainWords) as LanguageCode[];

const spoken = new Map(
  languages.flatMap((code) =>
    (['asks', 'cares', 'stays'] as const).map((kind) => [plainWords[code][kind], { code, kind }]),
  ),
);

/** The last plain words among the last replies. A question counts only until it is answered. */
function lastPlainWords(replies: string[]) {
  const words = replies.slice(-HUSH).map((reply) => spoken.get(reply));
  return words.findLast(
    (each, index) => each && (each.kind !== 'asks' || index === words.length - 1),
  );
}

/** Whether the character has lately spoken plainly, so that jokes and gestures would hurt. */
export const isHushed = (replies: string[]): boolean => lastPlainWords(replies) !== undefined;

/** Whether the last reply of a room was said plainly, or while such words still counted. */
export function isCaredFor(threadId: string): boolean {
  const replies = repliesIn(threadId);
  return isHushed(replies) || isHushed(replies.slice(0, -1));
}

/** What is heard of a message meanwhile. All else is answered with comfort. */
export const topicsInHush = (topics: Topic[]): Topic[] =>
  topics[0] && earnest.includes(topics[0]) ? topics : ['sad'];

/**
 * The answer to somebody who wants to die, to vanish or to hurt themselves, and to the first vague
 * words after it. It is the same from every character, and comes before all else that they say.
 */
export function plainAnswer(
  message: string,
  topics: Topic[],
  replies: string[],
  languageCode?: LanguageCode,
): string | undefined {
  const heard = distressIn(message, languageCode);
  const last = lastPlainWords(replies);
  const isUnclear = !topics[0] || topics[0] === 'sad';
  const answer = simplified(message);
  const hasConfirmed = heard || yes.test(answer) || (isUnclear && !no.test(answer));
  const isCertain = heard?.isCertain || (last?.kind === 'asks' && hasConfirmed);
  const words = plainWords[heard?.code ?? last?.code ?? 'en'];
  if (isCertain) return replies.at(-1) === words.cares ? words.stays : words.cares;
  if (!last) return heard && words.asks;
  return last.kind === 'cares' && !(topics[0] && earnest.includes(topics[0]))
    ? words.stays
    : undefined;
}
