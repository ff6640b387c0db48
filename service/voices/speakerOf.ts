import type { LanguageCode } from '../../src/api/client/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { records } from '../records';
import { chatbotIn, isGuide } from '../rules/chatbotIn';
import { writtenFor } from '../wording';
import { fill, holds, isFillable } from './fill';
import { ownStory } from './ownStory';
import { repliesIn } from './repliesIn';
import { limitFor, sentencesOf } from './sentences';
import { strangers } from './strangers';
import type { Voice } from './Voice';
import { guide, voices } from './voices';

/** From this level of friendship on, a character loves back. */
const CLOSE = 3;

/** In so many replies nothing is said twice while there is something else. */
const REMEMBERED = 12;

/** In letters. */
const LONGEST_QUOTE = 48;
const LONGEST_FACT = 200;

const voiceOf = (chatbotId: string, language: LanguageCode): Voice =>
  isGuide(chatbotId) ? guide[writtenFor(language)] : (voices[chatbotId] ?? strangers[language]);

function firstSentence(text = ''): string {
  const [sentence = ''] = sentencesOf(text.replace(/[*_>#`“”"「」]/g, '').trim());
  return sentence.trim();
}

/** Nobody quotes half a sentence: it reads as if they had not listened. */
function quote(text: string | undefined, longest: number): string | undefined {
  const sentence = firstSentence(text);
  return sentence.length > limitFor(sentence, longest) ? undefined : sentence;
}

/** A note may break off. */
function note(text = ''): string {
  const sentence = firstSentence(text);
  const limit = limitFor(sentence, LONGEST_QUOTE);
  return sentence.length > limit ? `${sentence.slice(0, limit).trimEnd()}…` : sentence;
}

/** How the character of a room speaks to the person in it. */
export function speakerOf(thread: ChatbotThread, said?: string) {
  const known = records('chatbots').get(thread.chatbotId);
  const chatbot = known && chatbotIn(thread.languageCode, known);
  const language = chatbot?.languageCode ?? thread.languageCode ?? 'en';
  const voice = voiceOf(thread.chatbotId, language);
  const isClose = (thread.fixedIntimacyLevel ?? thread.intimacyLevel ?? 1) >= CLOSE;
  const love = isClose && { love: voice.closeLove };
  const says = { ...strangers[language].says, ...voice.says, ...love };

  const persona = records('user-multi-profiles').get(thread.multiProfileId ?? '');
  const name = persona?.name || records('users').get(thread.userId)?.nickname;
  const replies = repliesIn(thread.id);
  const lately = replies.slice(-REMEMBERED);
  const story = ownStory(chatbot, name || voice.address.unnamed, lately);
  const sheet = chatbot?.instructionInfos;
  const words = {
    ...story.words,
    name: name || voice.address.unnamed,
    you: name ? fill(voice.address.named, { name }) : voice.address.unnamed,
    said: quote(said, LONGEST_QUOTE),
    self: chatbot?.name,
    age: chatbot?.age,
    job: chatbot?.job,
    about: quote(sheet?.basicInfo, LONGEST_FACT),
    tastes: sheet?.likes,
    likes: sheet?.likes?.split(/[,、，\n]/)[0]?.trim(),
    dislikes: sheet?.dislikes,
  };
  const lastSaid = (line: string) => lately.findLastIndex((reply) => holds(reply, line));

  return {
    voice,
    says,
    story,
    name: chatbot?.name ?? '',
    sheet: [chatbot?.name, chatbot?.job, sheet?.basicInfo].join('\n'),
    /** Whether one of some lines was said lately. */
    hasSaid: (lines: string[] = []) => lines.some((line) => lastSaid(line) >= 0),
    /**
     * Of some lines, the one whose turn it is among those that were not said lately. If all were, it
     * is the one that was said the longest time ago, or none if nothing may come again.
     */
    next(lines: string[] = [], mayRepeat = false, turn = replies.length): string | undefined {
      const usable = lines.filter((line) => isFillable(line, words));
      const first = turn % usable.length;
      const inTurn = [...usable.slice(first), ...usable.slice(0, first)];
      const [line] = inTurn.sort((one, other) => lastSaid(one) - lastSaid(other));
      return line && (mayRepeat || lastSaid(line) < 0) ? fill(line, words) : undefined;
    },
    /** What is kept of a talk. */
    remember: () => fill(voice.memory, { ...words, said: note(said) }),
  };
}
