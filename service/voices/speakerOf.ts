import type { LanguageCode } from '../../src/api/client/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { records } from '../records';
import { chatbotIn, isGuide } from '../rules/chatbotIn';
import { type Written, writtenFor } from '../wording';
import { sorrel } from './characters/sorrel';
import { sorrelChinese } from './characters/sorrelChinese';
import { sorrelEnglish } from './characters/sorrelEnglish';
import { sorrelJapanese } from './characters/sorrelJapanese';
import { sorrelTraditional } from './characters/sorrelTraditional';
import { fill, holds, isFillable } from './fill';
import { ownStory, roomIn } from './ownStory';
import { repliesIn } from './repliesIn';
import { strangers } from './strangers';
import type { Guide } from './Voice';
import { voices } from './voices';

const guide: Record<Written, Guide> = {
  ko: sorrel,
  zh_CN: sorrelChinese,
  zh_Hant_TW: sorrelTraditional,
  ja: sorrelJapanese,
  en: sorrelEnglish,
};

/** The first sentence of a text, cut where it grows long. */
function excerpt(text = '', longest = 48): string {
  const [sentence = ''] = text
    .replace(/[*_>#`“”"「」]/g, '')
    .trim()
    .split(/\n|(?<=[.!?。！？])/);
  const limit = roomIn(sentence, longest);
  return sentence.length > limit ? `${sentence.slice(0, limit).trimEnd()}…` : sentence.trim();
}

/** Nobody quotes half a sentence: it reads as if they had not listened. */
const quoted = (text: string) => (text.endsWith('…') ? undefined : text);

const firstOf = (list = '') => list.split(/[,、，\n]/)[0]?.trim();

/** In so many replies nothing is said twice while there is something else. */
const REMEMBERED = 12;

/** How the character of a room speaks to the person in it: lines come out filled, in turn. */
export function speakerOf(thread: ChatbotThread, said?: string) {
  const known = records('chatbots').get(thread.chatbotId);
  const chatbot = known && chatbotIn(thread.languageCode, known);
  const language: LanguageCode = chatbot?.languageCode ?? thread.languageCode ?? 'en';
  const voice = isGuide(thread.chatbotId)
    ? guide[writtenFor(language)]
    : (voices[thread.chatbotId] ?? strangers[language]);
  const persona = records('user-multi-profiles').get(thread.multiProfileId ?? '');
  const name = persona?.name || records('users').get(thread.userId)?.nickname;
  const lately = repliesIn(thread.id).slice(-REMEMBERED);
  const story = ownStory(chatbot, name || voice.address.unnamed, lately);
  const { age, job, instructionInfos: sheet } = chatbot ?? {};
  const words = {
    ...story.words,
    self: chatbot?.name,
    age,
    job,
    about: quoted(excerpt(sheet?.basicInfo, 200)),
    tastes: sheet?.likes,
    dislikes: sheet?.dislikes,
    name: name || voice.address.unnamed,
    you: name ? fill(voice.address.named, { name }) : voice.address.unnamed,
    said: quoted(excerpt(said)),
    likes: firstOf(sheet?.likes),
  };
  const saidAt = (line: string) => lately.findLastIndex((reply) => holds(reply, line));
  return {
    voice,
    name: chatbot?.name ?? '',
    topicsOfMore: story.topicsOfMore(said ?? ''),
    /**
     * The line whose turn it is of those that were not said lately. If all were, it is the one that
     * was said the longest time ago, or none if nothing may come again.
     */
    next(lines: string[] = [], turn: number, mayRepeat = false): string | undefined {
      const usable = lines.filter((line) => isFillable(line, words));
      const first = turn % usable.length;
      const inTurn = [...usable.slice(first), ...usable.slice(0, first)];
      const [line] = inTurn.sort((one, other) => saidAt(one) - saidAt(other));
      return line && (mayRepeat || saidAt(line) < 0) ? fill(line, words) : undefined;
    },
    /** What is kept of a talk: a note, which may break off. */
    remember: () => fill(voice.memory, { ...words, said: excerpt(said) }),
  };
}
