import { anywhere, wholeWords } from '../phrases';
import type { Topic } from '../Voice';
import { isSaidOfPeople } from './isSaidOfPeople';
import { languages } from './languages';

const patterns = languages.map(
  ([{ bad, feelings, people, around, fine, glad, not, but }, patternOf]) => {
    // Asian languages put small words, like a "not" or "but", behind others, without a blank.
    const particles = patternOf === wholeWords ? wholeWords : anywhere;
    return {
      bad: new RegExp(particles(bad), 'giu'),
      feelings: feelings && new RegExp(particles(feelings), 'giu'),
      untilPerson: new RegExp(`^.*${patternOf(people)}`, 'iu'),
      around: new RegExp(particles(around), 'giu'),
      fine: new RegExp(patternOf(fine), 'giu'),
      glad: glad && new RegExp(patternOf(glad), 'iu'),
      not: new RegExp(particles(not), 'giu'),
      untilBut: new RegExp(`^.*${particles(but)}`, 'iu'),
    };
  },
);

type Patterns = (typeof patterns)[number];

/** Between two clauses, with or without a comma. */
const clauseEnd = new RegExp(
  [
    '(?<=[,.!?;…。！，])(?![,.!?;…。！，、])',
    // In 「あの映画、悲しい」 a comma stands behind what is spoken of.
    '(?<=(?<![あこそ]の[^、]{0,12})、)(?!、)',
    '(?<=\\p{Script=Han}) (?=\\p{Script=Han})',
    // Behind a Korean verb, but not within “울고 싶어”.
    '(?<=[았었했갔됐났졌렸]어|(?<!에)서|고(?= [^싶])|니까|는데) ',
  ].join('|'),
  'u',
);

/** What is told in a text, without its questions. */
const clausesOf = (text: string): string[] =>
  text.split(clauseEnd).filter((clause) => !/[?吗]/.test(clause));

const isSad = (felt: string, language: Patterns): boolean =>
  isSaidOfPeople(felt, language.bad, language) ||
  clausesOf(felt).some(
    (clause) => language.feelings && isSaidOfPeople(clause, language.feelings, language),
  );

function moodOf(clause: string, language: Patterns): Topic[] {
  const { fine, glad, not } = language;
  const affirmed = clause.replace(not, '');
  const isDenied = affirmed !== clause;
  if (isDenied && isSaidOfPeople(affirmed.replace(/ +/g, ' '), fine, language)) return ['sad'];
  if (!isDenied && glad?.test(clause)) return ['glad'];
  return clause.search(fine) < 0 ? [] : ['fine'];
}

/**
 * Whether somebody is glad or fine, which they are only if nothing in their words casts a doubt on it.
 * Who says that they aren't fine is sad, and so is who says that they feel bad. What they deny to feel
 * is missing in `felt`.
 */
export function moodsIn(said: string, felt: string): Topic[] {
  return patterns.flatMap((language) => {
    const [doubted = ''] = language.untilBut.exec(said) ?? [];
    const moodsOf = (text: string) => clausesOf(text).flatMap((clause) => moodOf(clause, language));
    return [
      ...(isSad(felt, language) ? (['sad'] as const) : []),
      ...moodsOf(doubted).filter((mood) => mood === 'sad'),
      ...moodsOf(said.slice(doubted.length)),
    ];
  });
}
