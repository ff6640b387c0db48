import { simplified } from '../simplified';
import { languages } from './languages';

const questions = languages.map(([{ areYou }, patternOf]) => new RegExp(patternOf(areYou), 'iu'));

/** Whether somebody asks “are you a …?” for what stands in the character's sheet. */
export function asksForRole(message: string, sheet: string): boolean {
  const asked = simplified(message);
  const known = simplified(sheet).toLowerCase();
  return questions.some((question) => {
    const role = question.exec(asked)?.groups?.['role'];
    return role !== undefined && known.includes(role.toLowerCase());
  });
}
