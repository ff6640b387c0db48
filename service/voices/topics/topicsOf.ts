import { simplified } from '../distress/distressIn';
import type { Topic } from '../Voice';
import { chinese } from './chinese';
import { english } from './english';
import { japanese } from './japanese';
import { korean } from './korean';
import { others } from './others';

/** The most telling subjects first. */
const order: Topic[] = [
  ...(['deleteAccount', 'deleteChat', 'ownCharacter', 'bookmark', 'memory', 'persona'] as const),
  ...(['chatMode', 'jam', 'night', 'bye', 'life', 'love', 'thanks', 'sad', 'real', 'who'] as const),
  ...(['glad', 'age', 'job', 'dislikes', 'tastes', 'praise', 'mood', 'doing', 'home'] as const),
  ...(['family', 'tale', 'food', 'weather', 'work', 'laugh', 'detail', 'question'] as const),
];

/** What counts only if nobody says "not". */
const deniable: Topic[] = ['love', 'sad', 'glad', 'praise', 'food', 'weather'];

/** Korean words count only from their beginning, since many hold others. */
const atWordBegin = ({ source }: RegExp) => new RegExp(`(?<![가-힣])(?:${source})`, 'u');

const languages = [korean, japanese, chinese, english, others];

const signsOf = (topic: Topic): RegExp[] =>
  languages.flatMap((language) => {
    const signs = language[topic] ?? [];
    return language === korean ? signs.map(atWordBegin) : signs;
  });

const signs = order.map((topic) => [topic, signsOf(topic)] as const);

const greetings = signsOf('hello').map(({ source }) => source);
const greeting = new RegExp(`^(?:(?:${greetings.join('|')})[^\\p{L}\\p{N}?？]*)+`, 'u');

const denials = languages.flatMap(({ denied }) => (denied ? [new RegExp(denied, 'gu')] : []));

/** All subjects of a message, the most telling one first. */
export function topicsOf(text: string, hasPhotos: boolean): Topic[] {
  if (hasPhotos) return ['photo'];
  const said = simplified(text).trim();
  const rest = said.replace(greeting, '');
  const felt = denials.reduce((left, denied) => left.replace(denied, ' '), rest);
  const topics = signs
    .filter(([topic, words]) => {
      const heard = deniable.includes(topic) ? felt : rest;
      return words.some((sign) => sign.test(heard));
    })
    .map(([topic]) => topic);
  return rest === said ? topics : [...topics, 'hello'];
}
