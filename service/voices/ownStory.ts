import type { Chatbot } from '../../src/api/chatbots/contract';
import { fill } from './fill';
import { simplified } from './simplified';
import type { Topic } from './Voice';

/** In letters. Makers of characters may write a thousand. */
const LONGEST_REPLY = 600;

/** How people ask for the rest of a story, in the languages of the app. */
const more = [
  '응|네|예|좋아요?|계속(?:해 ?줘|해 ?주세요|해요?)?|더 ?(?:들려 ?줘|들려 ?주세요|들을래요?)|그래서요?|그다음은요?',
  'うん|はい|ええ|聞きたい(?:です)?|聞かせて(?:ください)?|続けて(?:ください)?|続きは?|それで|それから|お願い(?:します)?',
  'yes|yeah|sure|ok(?:ay)?|please|of course|go on|continue|and then(?: what)?|then what|what happened(?: next| then)?|tell me(?: more)?|i do',
  '嗯|好[的啊呀吧]?|要|想听?|想聽|当然|當然|[继繼][续續][讲講说說]?吧?|接[着著][讲講说說]?吧?|[讲講说說]吧|(?:然后|然後|后来|後來)呢?|[还還]有呢',
  'อยากฟัง|ต่อเลย|เล่าต่อ|แล้วไงต่อ|ได้|ใช่|เอาสิ|อืม',
  'si|claro|sigue|continua|y luego|y despues|por favor|iya|ya|mau|lanjut(?:kan)?|terus|boleh',
  'sim|e depois|e ai|quero|pode|co|u|vang|ke tiep di|tiep di|roi sao nua|muon',
  'oui|vas-y|et apres|et ensuite|volontiers|ja|gern|weiter|und dann|bitte|erzahl weiter',
  'certo|e poi|vai avanti|volentieri|evet|devam et|sonra|sonra ne oldu|anlat|olur',
];
const asksForMore = new RegExp(`^\\P{L}*(?:(?:${more.join('|')})\\P{L}*)+$`, 'iu');

/** Korean particles behind a name, after a consonant and after a vowel. */
const particles = ['은는', '이가', '을를', '과와'];

/** Puts a name where the maker of a character has written `{nickname}`. */
const addressedTo = (name: string, text: string) =>
  text.replace(/\{nickname\}(?:([은는이가을를과와])(?![가-힣]))?/g, (_, particle?: string) => {
    const [closed = '', open = ''] =
      particles.find((pair) => particle && pair.includes(particle)) ?? '';
    return fill(`{name|${closed}|${open}}`, { name });
  });

/** Chinese, Japanese and Korean say more in fewer letters. */
export const roomIn = (text: string, letters: number) =>
  /[\u3040-\u9fff\uac00-\ud7af]/.test(text) ? letters / 2 : letters;

/** Between two sentences, behind the quotation mark of the first. */
const sentenceEnd = /(?<=[。！？]|[。！？][”」』]|[.!?]['"’”]?\s|\n)(?![”」』\s])/;

/** Cuts a text into pieces of much the same length, each of whole sentences. */
function piecesOf(text: string): string[] {
  const length = text.length / Math.ceil(text.length / roomIn(text, LONGEST_REPLY));
  const pieces: string[] = [];
  for (const sentence of text.split(sentenceEnd)) {
    const last = pieces.at(-1) ?? '';
    if (last && last.length < length) pieces[pieces.length - 1] = last + sentence;
    else pieces.push(sentence);
  }
  return pieces.map((piece) => piece.trim()).filter(Boolean);
}

/**
 * What is written about a character: its story, else what its sheet says. `story` is the last piece
 * of it, or all; `part` is a piece after which more follows. After the end it begins anew.
 */
export function ownStory(chatbot: Chatbot | undefined, name: string, replies: string[]) {
  const { basicInfo = '', characteristic = '' } = chatbot?.instructionInfos ?? {};
  const text = chatbot?.backgroundStory?.trim() || `${basicInfo}\n\n${characteristic}`.trim();
  const pieces = piecesOf(addressedTo(name, text));
  const untold = pieces.filter((piece) => !replies.some((reply) => reply.includes(piece)));
  const [next, ...rest] = untold.length > 0 ? untold : pieces;
  const isTelling = pieces.some((piece) => replies.at(-1)?.includes(piece));
  return {
    words: rest.length > 0 ? { part: next } : { story: next },
    /** What a message is about that asks for more of what was just told. Behind the end, nobody knows. */
    topicsOfMore(said: string): Topic[] | undefined {
      if (!isTelling || !asksForMore.test(simplified(said))) return undefined;
      return untold.length > 0 ? ['life'] : ['question'];
    },
  };
}
