import { anywhere, wholeWords } from '../phrases';
import type { Topic } from '../Voice';
import { languages } from './languages';

const patterns = languages.map(([{ fine, glad, not, but }, patternOf]) => {
  // Asian languages put a "not" or "but" behind a word, without a blank.
  const particles = patternOf === wholeWords ? wholeWords : anywhere;
  return {
    fine: new RegExp(patternOf(fine), 'iu'),
    glad: glad && new RegExp(patternOf(glad), 'iu'),
    not: new RegExp(particles(not), 'giu'),
    untilBut: new RegExp(`^.*${particles(but)}`, 'iu'),
  };
});

/** What is told in a text, without its questions. */
const clausesOf = (text: string): string[] =>
  (text.match(/[^,.!?;…。！，、]+[,.!?;…。！，、]*/g) ?? []).filter(
    (clause) => !/[?吗]/.test(clause),
  );

function moodOf(clause: string, { fine, glad, not }: (typeof patterns)[number]): Topic[] {
  const affirmed = clause.replace(not, '');
  const isDenied = affirmed !== clause;
  if (isDenied && fine.test(affirmed.replace(/ +/g, ' '))) return ['sad'];
  if (!isDenied && glad?.test(clause)) return ['glad'];
  return fine.test(clause) ? ['fine'] : [];
}

/**
 * Whether somebody is glad or fine, which they are only if nothing in their words casts a doubt on it.
 * Who says that they aren't fine is sad.
 */
export function moodsIn(said: string): Topic[] {
  return patterns.flatMap((language) => {
    const [doubted = ''] = language.untilBut.exec(said) ?? [];
    const moodsOf = (text: string) => clausesOf(text).flatMap((clause) => moodOf(clause, language));
    return [
      ...moodsOf(doubted).filter((mood) => mood === 'sad'),
      ...moodsOf(said.slice(doubted.length)),
    ];
  });
}
