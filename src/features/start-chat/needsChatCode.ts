import type { Chatbot } from '@/api/chatbots/contract';

/** Whoever made a character is never asked for the code of its chats. */
export const needsChatCode = ({ chattingCode, uid }: Chatbot, userId: string) =>
  Boolean(chattingCode) && uid !== userId;
