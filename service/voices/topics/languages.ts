import { anywhere, fromWordBegin, wholeWords } from '../phrases';
import { chinese } from './chinese';
import { english } from './english';
import { japanese } from './japanese';
import { korean } from './korean';
import { others } from './others';
import type { TopicPhrases } from './TopicPhrases';

/** The phrases of each language, and what makes a pattern of them. */
export const languages: [TopicPhrases, (phrases: string[]) => string][] = [
  [korean, fromWordBegin],
  [japanese, anywhere],
  [chinese, anywhere],
  [english, wholeWords],
  [others, wholeWords],
];
