import { useState } from 'react';

import { joinTexts } from './road/composerText';
import { useComposer, useComposerText } from './useComposer';

/**
 * The text field of a board or a chat that simply posts what is written. The field is free at once;
 * a text that was refused comes back in front of what was typed since, and the failure is thrown.
 * What is not sent waits under the name of its `place`, also when the app is closed.
 */
export function useOutgoing(place: string, post: (text: string) => Promise<unknown>) {
  const composer = useComposer(place);
  const text = useComposerText(place);
  const [isSending, setSending] = useState(false);

  async function send() {
    // The person may leave before the answer comes.
    const stopUsing = composer.use();
    composer.write('');
    setSending(true);
    try {
      await post(text);
    } catch (error) {
      composer.write(joinTexts(text, composer.getText()));
      throw error;
    } finally {
      stopUsing();
      setSending(false);
    }
  }

  return { text, write: (typed: string) => composer.write(typed), send, canSend: !isSending };
}
