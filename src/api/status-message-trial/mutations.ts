import { mutationHook } from '../cache/mutationHook';
import { legacyAutoStatusMessageApi } from '../retired/legacyAutoStatusMessageApi';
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
