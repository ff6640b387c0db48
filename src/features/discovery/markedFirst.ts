import type { Chatbot } from '@/api/chatbots/contract';

/** Each character once, those of the service's own studio before all others. */
export function markedFirst(chatbots: readonly Chatbot[]): Chatbot[] {
  const byId = new Map<string, Chatbot>();
  for (const chatbot of chatbots) if (!byId.has(chatbot.id)) byId.set(chatbot.id, chatbot);
  const each = [...byId.values()];
  return [...each.filter(({ isOriginal }) => isOriginal), ...each.filter((one) => !one.isOriginal)];
}
