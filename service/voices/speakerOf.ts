import type { LanguageCode } from '../../src/api/client/contract';
import type { ChatbotThread } from '../../src/api/threads/contract';
import { records } from '../records';
import { aze } from './aze';
import { bel } from './bel';
import { bram } from './bram';
import { dohyun } from './dohyun';
import { fill, isFillable } from './fill';
import { guyan } from './guyan';
import { haruka } from './haruka';
import { kongi } from './kongi';
import { miho } from './miho';
import { okja } from './okja';
import { qinglan } from './qinglan';
import { rowan } from './rowan';
import { seoyun } from './seoyun';
import { sorrel } from './sorrel';
import { strangers } from './strangers';
import { vex } from './vex';
import type { Voice } from './Voice';
import { xiaoman } from './xiaoman';
import { yuzu } from './yuzu';

const voices: Record<string, Voice | undefined> = {
  aze,
  bel,
  bram,
  dohyun,
  guyan,
  haruka,
  kongi,
  miho,
  okja,
  qinglan,
  rowan,
  seoyun,
  sorrel,
  vex,
  xiaoman,
  yuzu,
};

/** A few words of a text, to be quoted: its first sentence, cut where it grows long. */
function excerpt(text = ''): string {
  const [sentence = ''] = text
    .replace(/[*_>#`“”"「」]/g, '')
    .trim()
    .split(/\n|(?<=[.!?。！？])/);
  const limit = /[\u3040-\u9fff\uac00-\ud7af]/.test(sentence) ? 22 : 48;
  return sentence.length > limit ? `${sentence.slice(0, limit).trimEnd()}…` : sentence.trim();
}

const firstOf = (list = '') => list.split(/[,、，\n]/)[0]?.trim();

/** How the character of a room speaks to the person in it: lines come out filled, in turn. */
export function speakerOf(thread: ChatbotThread, said?: string) {
  const chatbot = records('chatbots').get(thread.chatbotId);
  const language: LanguageCode = chatbot?.languageCode ?? thread.languageCode ?? 'en';
  const voice = voices[thread.chatbotId] ?? strangers[language] ?? strangers.en;
  const persona = records('user-multi-profiles').get(thread.multiProfileId ?? '');
  const name = persona?.name || records('users').get(thread.userId)?.nickname;
  const words = {
    name: name || voice.address.unnamed,
    you: name ? fill(voice.address.named, { name }) : voice.address.unnamed,
    said: excerpt(said),
    likes: firstOf(chatbot?.instructionInfos?.likes),
  };
  const say = (lines: string[], turn: number): string => {
    const usable = lines.filter((line) => isFillable(line, words));
    return fill(usable[turn % usable.length] ?? '', words);
  };
  return { voice, say };
}
