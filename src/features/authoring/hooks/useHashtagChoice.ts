import { useState } from 'react';

import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { useToast } from '@/ui/toasts/useToast';

import { MAX_HASHTAG_COUNT } from '../form/chatbotFormValues';
import { authoringTexts } from '../texts';

/** The hashtags of a character, picked or typed, up to the limit. */
export function useHashtagChoice(initial: readonly string[]) {
  const toast = useToast();
  const [chosen, setChosen] = useState(initial);
  const [text, setText] = useState('');
  // Keyboards put a blank behind a word that they suggest, and people a "#" before a hashtag.
  const typed = text.replace(/^[\s#]+/, '').trimEnd();

  /** The choice with one more, or null: then the person has read that there is no room. */
  function withOneMore(name: string): readonly string[] | null {
    if (chosen.length < MAX_HASHTAG_COUNT) return [...chosen, name];
    const message = fillPlaceholders(authoringTexts.tooManyHashtags, MAX_HASHTAG_COUNT);
    toast.show({ message, status: 'error' });
    return null;
  }

  function toggle(name: string): boolean {
    const next = chosen.includes(name) ? chosen.filter((each) => each !== name) : withOneMore(name);
    if (next) setChosen(next);
    return next !== null;
  }

  return {
    chosen,
    text,
    setText,
    toggle,
    addTyped() {
      if (typed && toggle(typed)) setText('');
    },
    isChanged: typed !== '' || chosen.join('\n') !== initial.join('\n'),
    /** With a name that was typed and not added yet. Null when there is no room for it. */
    complete: () => (typed && !chosen.includes(typed) ? withOneMore(typed) : chosen),
  };
}
