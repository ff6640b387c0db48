import { useState } from 'react';

import type { Chatbot } from '@/api/chatbots/contract';
import { useUpdateChatbotMutation } from '@/api/chatbots/mutations';
import { useTellChatbotFailure } from '@/features/authoring/hooks/useTellChatbotFailure';
import { useTranslations } from '@/i18n/useTranslations';
import { useCoveredSave } from '@/ui/dialogs/useCoveredSave';
import { useLeaveQuestion } from '@/ui/dialogs/useLeaveQuestion';
import { BroughtBackNotice } from '@/ui/kept-forms/BroughtBackNotice';
import { placeOf } from '@/ui/kept-forms/keptForms';
import { useKeptForm } from '@/ui/kept-forms/useKeptForm';

/**
 * A text of a character that has its own screen. The screen closes only after the service has
 * accepted the text. If people leave it with unsaved changes, the app asks first.
 */
export function useChatbotText(chatbot: Chatbot, field: 'backgroundStory' | 'statusMessage') {
  const { translations } = useTranslations();
  const opened = chatbot[field] ?? '';
  const [text, setText] = useState(opened);
  const { kept, broughtBack, restart } = useKeptForm({
    place: placeOf(`${field}-${chatbot.id}`, { text: '' }),
    opened: { text: opened },
    current: () => ({ text }),
    fill: (words) => setText(words.text ?? opened),
  });
  const { saveCovered, mayBeSaved } = useCoveredSave();
  // If the service may have the new text already, the old text is a change, too.
  const isChanged = text !== opened || mayBeSaved;
  const close = useLeaveQuestion(isChanged, { mayBeSaved, onDiscard: () => kept.forget() });
  const tellFailure = useTellChatbotFailure();
  const { mutateAsync: update } = useUpdateChatbotMutation();

  function write(words: string) {
    setText(words);
    void kept.keep({ text: words });
  }

  async function save() {
    try {
      await saveCovered(async () => {
        await kept.send({ text });
        await update({ chatbotId: chatbot.id, [field]: text });
      });
    } catch (error) {
      tellFailure(error, translations['create_character.submitting.error']);
      throw error;
    }
    void kept.forget();
    close();
  }

  const notice = <BroughtBackNotice broughtBack={broughtBack} onDrop={() => restart()} />;
  return { text, write, isChanged, save, notice };
}
