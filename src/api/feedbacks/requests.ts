import { httpClient } from '../client/HttpClient';
import type { ChatbotMessage } from '../messages/contract';
import type { FeedbackDownReason, MessageFeedbackType } from './contract';

export const getMessageFeedback = ({ messageId: id }: { messageId: string }) =>
  httpClient.get({ path: '/content-feedbacks/:id', params: { id } });

type Rating = {
  message: ChatbotMessage;
  feedback: MessageFeedbackType;
};

export const createMessageFeedback = ({ message, feedback }: Rating) =>
  httpClient.post({
    path: '/content-feedbacks',
    body: {
      type: feedback,
      content: message.message ?? '',
      contentType: 'message',
      contentId: message.id,
    },
    options: { isRepeated: true },
  });

type RatingReason = {
  messageId: string;
  reason: string;
  selectedReasons?: FeedbackDownReason[];
};

export const updateMessageFeedback = ({ messageId: id, ...body }: RatingReason) =>
  httpClient.put({ path: '/content-feedbacks/:id', params: { id }, body });
