import { queryOptions, useQuery } from '@tanstack/react-query';

import { useAuthUserId } from '../session/authState';
import { operationQueryKeys } from './queryKeys';
import {
  getChatbotThreadSettings,
  getInvitationLimit,
  getRestrictedTime,
  getSurveyBanners,
} from './requests';

const MINUTE = 60_000;

/** The score at which each level of intimacy begins. */
export const chatbotThreadSettings = queryOptions({
  queryKey: operationQueryKeys.chatbotThreadSettings(),
  queryFn: async () => (await getChatbotThreadSettings()) ?? null,
  // Every room needs these settings, and they hardly ever change.
  staleTime: 60 * MINUTE,
  gcTime: Infinity,
});

export const useChatbotThreadSettings = () => useQuery(chatbotThreadSettings);

export const useRestrictedTime = () =>
  useQuery({
    queryKey: operationQueryKeys.restrictedTime(),
    queryFn: getRestrictedTime,
    refetchInterval: MINUTE,
    // This query runs again soon anyway.
    retry: false,
  });

export const surveyBanners = queryOptions({
  queryKey: operationQueryKeys.surveyBanners(),
  queryFn: getSurveyBanners,
  staleTime: 5 * MINUTE,
});

/** The banners are only kept up to date while they are visible. */
export function useShowSurveyBanners({ isInSight }: { isInSight: boolean }) {
  const uid = useAuthUserId();
  return useQuery({
    ...surveyBanners,
    enabled: uid !== '' && isInSight,
    refetchInterval: 5 * MINUTE,
  });
}

export const useInvitationLimit = () =>
  useQuery({
    queryKey: operationQueryKeys.invitationLimit(),
    queryFn: async () => (await getInvitationLimit()) ?? null,
  });
