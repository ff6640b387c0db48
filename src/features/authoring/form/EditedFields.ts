import type { Chatbot } from '@/api/chatbots/contract';

import { type ChatbotFormValues, formValuesOf } from './chatbotFormValues';

type FieldName = keyof ChatbotFormValues;

/** Which fields of a character its form has changed. Of a new one they all count. */
export class EditedFields {
  private readonly opened: Partial<ChatbotFormValues>;

  constructor(chatbot?: Chatbot) {
    this.opened = chatbot ? formValuesOf(chatbot) : {};
  }

  /** The changed fields alone, for a copy that is laid over a newer record later. */
  of(values: ChatbotFormValues): Partial<ChatbotFormValues> {
    return Object.fromEntries(this.namesIn(values).map((name) => [name, values[name]]));
  }

  /**
   * The names of the fields to send now. They count as changed from then on: when the answer gets
   * lost, nobody knows what the service has, so a person who types the old text again must be heard.
   */
  send(values: ChatbotFormValues): FieldName[] {
    const names = this.namesIn(values);
    for (const name of names) delete this.opened[name];
    return names;
  }

  private namesIn(values: ChatbotFormValues): FieldName[] {
    return (Object.keys(values) as FieldName[]).filter(
      (name) => JSON.stringify(values[name]) !== JSON.stringify(this.opened[name]),
    );
  }
}
