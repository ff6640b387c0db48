import { useState } from 'react';

import { joinTexts } from '@/api/messages/road/composerText';
import { useComposer, useComposerText } from '@/api/messages/useComposer';

/**
 * A text field for boards and chats that simply post the text. The field is empty again at once. If
 * the text is refused, it is put back before everything that was typed since, and `send` throws the
 * error. Unsent text is stored under `place`, even if the app is closed.
 */
export function useOutgoing(place: string, post: (text: string) => Promise<unknown>) {
  const composer = useComposer(place);
  const text = useComposerText(place);
  const [isSending, setSending] = useState(false);

  async function send() {
    // The person may leave before the answer comes, but the text must still get back into its
    // field.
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
