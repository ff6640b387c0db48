/** A way in which characters answer, with its price in jam for each reply. */
export type ChatMode = {
  id: string;
  title: string;
  description?: string;
  price?: number;
  promotionPrice?: number;
  isMainType: boolean;
  disabled: boolean;
  defaultChatModeTypeId?: string;
  defaultTypeId?: string;
};

export type ChatModeContract = {
  'GET /chat-modes/all': { answer: ChatMode[] };
  'GET /chat-modes/:id': { answer: ChatMode };
};
