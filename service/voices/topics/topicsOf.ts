import { anywhere, fromWordBegin, wholeWords } from '../phrases';
import { simplified } from '../simplified';
import type { Topic } from '../Voice';
import { chinese } from './chinese';
import { english } from './english';
import { japanese } from './japanese';
import { korean } from './korean';
import { others } from './others';
import type { TopicPhrases } from './TopicPhrases';

const languages: [TopicPhrases, (phrases: string[]) => string][] = [
  [korean, fromWordBegin],
  [japanese, anywhere],
  [chinese, anywhere],
  [english, wholeWords],
  [others, wholeWords],
];

/** The most telling topics first. */
const order: Topic[] = [
  'deleteAccount',
  'deleteChat',
  'ownCharacter',
  'bookmark',
  'memory',
  'persona',
  'chatMode',
  'jam',
  'sad',
  'night',
  'bye',
  'life',
  'love',
  'thanks',
  'real',
  'who',
  'glad',
  'age',
  'job',
  'dislikes',
  'tastes',
  'praise',
  'mood',
  'doing',
  'home',
  'family',
  'tale',
  'food',
  'weather',
  'work',
  'detail',
  'question',
  'laugh',
  'fine',
];

/** What counts only if nobody says "not". */
const deniable: Topic[] = ['love', 'sad', 'glad', 'praise', 'food', 'weather'];

/** What all languages say for a topic. */
const phrasesFor = (topic: keyof TopicPhrases): string =>
  languages
    .flatMap(([{ [topic]: phrases }, patternOf]) => (phrases ? patternOf(phrases) : []))
    .join('|');

const patterns = order.map((topic) => [topic, new RegExp(phrasesFor(topic), 'iu')] as const);
const greeting = new RegExp(`^((${phrasesFor('hello')})[^\\p{L}\\p{N}?]*)+`, 'iu');
const denied = new RegExp(phrasesFor('denied'), 'giu');

/** All topics of a message, the most telling one first. */
export function topicsOf(message: string, hasPhotos: boolean): Topic[] {
  if (hasPhotos) return ['photo'];
  const said = simplified(message).trim();
  const rest = said.replace(greeting, '');
  const felt = rest.replace(denied, ' ');
  const topics = patterns
    .filter(([topic, pattern]) => pattern.test(deniable.includes(topic) ? felt : rest))
    .map(([topic]) => topic);
  return rest === said ? topics : [...topics, 'hello'];
}
