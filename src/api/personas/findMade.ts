import type { UserMultiProfile } from './contract';

/** A persona that is to be made. */
export type NewPersona = Omit<UserMultiProfile, 'id'> & {
  /** The ids of those that were there before it, as far as anybody knows. */
  others?: readonly string[];
};

const texts = ['name', 'age', 'job', 'basicInfo', 'speechPattern'] as const;

export const hasTexts = (persona: UserMultiProfile, asked: Partial<UserMultiProfile>) =>
  texts.every((name) => (persona[name] ?? '') === (asked[name] ?? ''));

/**
 * The persona that came of one of these requests, although no answer told so. Its picture is not
 * compared: the phone may know it by its path, the service by its address.
 */
export const findMade = (
  personas: readonly UserMultiProfile[],
  requests: readonly Partial<NewPersona>[],
) =>
  personas.find((persona) =>
    requests.some(
      ({ others, ...asked }) => !others?.includes(persona.id) && hasTexts(persona, asked),
    ),
  );
