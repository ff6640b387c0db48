declare global {
  interface Document {
    /** Not in every browser yet. */
    ariaNotify?: (text: string) => void;
  }
}

/** Has a screen reader say something that nobody moved to. */
export const announce = (text: string) => document.ariaNotify?.(text);
