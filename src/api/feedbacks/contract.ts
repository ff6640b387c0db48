import type { Done } from '../client/contract';

export type FeedbackType = 'up' | 'neutral' | 'down';

export type MessageFeedback = {
  type: FeedbackType;
  content: string;
  contentType: 'message';
  contentId: string;
  reason?: string;
  selectedReasons?: string[];
};

export type FeedbackContract = {
  /** Null for a message that the caller has not rated. */
  'GET /content-feedbacks/:id': { answer: MessageFeedback | null };
  'POST /content-feedbacks': {
    body: Pick<MessageFeedback, 'type' | 'content' | 'contentType' | 'contentId'>;
    answer: Done;
  };
  'PUT /content-feedbacks/:id': {
    body: { reason: string; selectedReasons?: string[] };
    answer: Done;
  };
};
