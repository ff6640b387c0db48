import { isMissingOrEmpty } from '../client/ApiError';
import { httpClient } from '../client/HttpClient';
import type { ChatbotMessage } from '../messages/contract';
import type { FeedbackDownReason, MessageFeedbackType } from './contract';

/** Null if there is no rating. The service may also say this with an empty answer. */
export const getMessageFeedback = ({ messageId: id }: { messageId: string }) =>
  httpClient.get({ path: '/content-feedbacks/:id', params: { id } }).catch((error: unknown) => {
    if (isMissingOrEmpty(error)) return null;
    throw error;
  });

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
