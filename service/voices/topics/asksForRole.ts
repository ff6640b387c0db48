import { simplified } from '../simplified';
import { languages } from './languages';

const questions = languages.map(([{ areYou }, patternOf]) => new RegExp(patternOf(areYou), 'iu'));

/** Korean adds particles to a word, and Chinese and Japanese have no blanks between words. */
function isNamed(role: string, word: string): boolean {
  if (/^[a-z]/.test(role)) return word === role;
  return /^[가-힣]/.test(role) ? word.startsWith(role) : word.includes(role);
}

/** Whether somebody asks “are you a …?” for what stands in the character's sheet. */
export function asksForRole(message: string, sheet: string): boolean {
  const asked = simplified(message).toLowerCase();
  const words = simplified(sheet)
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u);
  return questions.some((question) => {
    const role = question.exec(asked)?.groups?.['role'];
    return role !== undefined && words.some((word) => isNamed(role, word));
  });
}
