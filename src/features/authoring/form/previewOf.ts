import type { Chatbot } from '@/api/chatbots/contract';

import { hashtagNamesOf, type OpenForm } from './chatbotFormValues';

/** A character as it would be if the form were saved now. A new one has an empty id. */
export function previewOf({ picked, creation, ...values }: OpenForm, chatbot?: Chatbot): Chatbot {
  return {
    id: '',
    ...chatbot,
    ...values,
    characterOrigin: values.characterOrigin ?? undefined,
    name: values.characterName,
    // They belong to the name that it had before.
    translatedInstructionInfos: undefined,
    chatbotImageUrl: picked.chatbotImageUrl?.path ?? values.chatbotImageUrl,
    sceneBackgroundImageUrl: picked.sceneBackgroundImageUrl?.path ?? values.sceneBackgroundImageUrl,
    hashtagNames: hashtagNamesOf(values),
  };
}
