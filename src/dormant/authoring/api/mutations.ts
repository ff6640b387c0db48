import { mutationHook } from '@/api/cache/mutationHook';
import { legacyAutoStatusMessageApi } from '@/api/retired/legacyAutoStatusMessageApi';

import { statusMessageTrialQueryKeys } from './queryKeys';

const application = () => [statusMessageTrialQueryKeys.myAutoStatusMessageApplication()];

export const useMyAutoStatusMessageApplicationMutation = mutationHook(
  (chatbotId: string) => legacyAutoStatusMessageApi.createAutoStatusMessageApplication(chatbotId),
  application,
);

export const useUpdateMyAutoStatusMessageApplicationMutation = mutationHook(
  (chatbotId: string) => legacyAutoStatusMessageApi.updateAutoStatusMessageApplication(chatbotId),
  application,
);

export const useDeleteMyAutoStatusMessageApplicationMutation = mutationHook(
  (chatbotId: string) => legacyAutoStatusMessageApi.deleteAutoStatusMessageApplication(chatbotId),
  application,
);
