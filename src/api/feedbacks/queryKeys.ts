export const feedbackQueryKeys = {
  messageFeedback: (by: { messageId: string }) => ['messageFeedback', by],
};
