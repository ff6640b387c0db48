/** How people say in one language that they want to die, to vanish or to hurt themselves. */
export type DistressPhrases = {
  meant: string[];
  /** May be meant, so that the character asks. */
  unclear: string[];
  /** Would be meant if people didn't say it to exaggerate. The character asks here, too. */
  exaggerated?: string[];
  /** What only sounds like the others, and is taken out of a message before they are looked for. */
  harmless: string[];
};
