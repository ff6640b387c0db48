import { useQuery } from '@tanstack/react-query';

import { nullIfGone } from '../client/ApiError';
import { feedbackQueryKeys } from './queryKeys';
import { getMessageFeedback } from './requests';

/** Null if the person has not rated the message. */
export const useMessageFeedback = ({ messageId }: { messageId: string }) =>
  useQuery({
    queryKey: feedbackQueryKeys.messageFeedback({ messageId }),
    queryFn: () => getMessageFeedback({ messageId }).catch(nullIfGone),
    enabled: messageId !== '',
    retry: false,
    staleTime: Infinity,
  });
