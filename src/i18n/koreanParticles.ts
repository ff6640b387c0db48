import { fillPlaceholders } from './fillPlaceholders';
import type { LanguageCode } from './languages';

const firstSyllable = 0xac00;
const lastSyllable = 0xd7a3;
const finalPositions = 28;

/** Particle as written → the form after a final consonant, the form after a vowel. */
const particlePairs: Readonly<Record<string, readonly [string, string]>> = {
  은: ['은', '는'],
  는: ['은', '는'],
  이: ['이', '가'],
  가: ['이', '가'],
  을: ['을', '를'],
  를: ['을', '를'],
  과: ['과', '와'],
  와: ['과', '와'],
};

// Only a particle that ends its word: the 이 of "{nickname}이에요" belongs to the verb.
const placeholderWithParticle = /(\{[^}]+\})([은는이가을를과와])(?=\s|$)/g;

/** Whether a word ends in a Hangul syllable with a final consonant, which chooses its particles. */
export function hasFinalConsonant(word: string | null | undefined): boolean {
  if (!word) return false;
  const last = word.charCodeAt(word.length - 1);
  if (last < firstSyllable || last > lastSyllable) return false;
  return (last - firstSyllable) % finalPositions !== 0;
}

/** Adds the particle for "with" to a Korean name. Other languages have that word in their texts. */
export function withParticle(name: string, language: LanguageCode): string {
  if (language !== 'ko') return '';
  return hasFinalConsonant(name) ? '과' : '와';
}

/** Fills `{nickname}` in a text of a creator, with the Korean particles that fit the nickname. */
export function fitParticlesByNickname(nickname: string | null | undefined, text: string): string {
  const form = hasFinalConsonant(nickname) ? 0 : 1;
  const fitted = text.replace(
    placeholderWithParticle,
    (_, name: string, particle: string) => name + (particlePairs[particle]?.[form] ?? particle),
  );
  return fillPlaceholders(fitted, { nickname });
}
