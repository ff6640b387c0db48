export const chatModeQueryKeys = {
  globalChatbotInstructions: () => ['globalChatbotInstructions'],
  chatModes: () => ['chatModes'],
  globalChatbotInstructionByMode: (id: string) => ['globalChatbotInstructionByMode', id],
  chatModeById: (id: string) => ['chatModeById', id],
};
