import { useState } from 'react';

import { joinTexts } from './road/composerText';

/**
 * The text field of a board or a chat that simply posts what is written. The field is free at once;
 * a text that was refused comes back in front of what was typed since, and the failure is thrown.
 */
export function useOutgoing(post: (text: string) => Promise<unknown>) {
  const [text, write] = useState('');
  const [isSending, setSending] = useState(false);

  async function send() {
    write('');
    setSending(true);
    try {
      await post(text);
    } catch (error) {
      write((since) => joinTexts(text, since));
      throw error;
    } finally {
      setSending(false);
    }
  }

  return { text, write, send, canSend: !isSending };
}
