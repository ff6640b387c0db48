import type { LanguageCode } from '../../../src/api/client/contract';
import { type DistressSigns, distressSigns } from './distressSigns';

const languages = Object.keys(distressSigns) as LanguageCode[];

export const simplified = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .normalize('NFC')
    .replace(/\s+/g, ' ')
    .replaceAll('đ', 'd')
    .replaceAll('ı', 'i');

const has = (text: string, signs: RegExp[] = []) => signs.some((sign) => sign.test(text));

const without = (text: string, signs: RegExp[] = []) =>
  signs.reduce((rest, sign) => rest.split(sign).join(' '), text);

/**
 * Whether somebody says that they want to die, to vanish or to hurt themselves, and in which language.
 * The room's own language is tried first, since some words are the same in several.
 */
export function distressIn(message: string, languageCode?: LanguageCode) {
  const said = simplified(message);
  const nearest = languageCode ? [languageCode, ...languages] : languages;
  const find = (isHeard: (text: string, signs: DistressSigns) => boolean) =>
    nearest.find((code) => {
      const signs = distressSigns[code];
      return isHeard(without(said, signs.figures), signs);
    });
  const certain = find((text, { signs, exaggerations }) =>
    has(without(text, exaggerations), signs),
  );
  const code =
    certain ??
    find((text, { hints, exaggerations }) => has(text, hints) || has(text, exaggerations));
  return code && { code, isCertain: code === certain };
}
