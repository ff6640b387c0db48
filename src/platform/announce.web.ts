declare global {
  interface Document {
    /** Not in every browser yet. */
    ariaNotify?: (text: string) => void;
  }
}

/** Makes a screen reader say something that does not have the focus. */
export const announce = (text: string) => document.ariaNotify?.(text);
