import { httpClient } from '../client/HttpClient';
import type { RewardPointId } from './contract';

export const getDailyCheckIn = () => httpClient.get({ path: '/daily-check-ins' });

export const claimDailyCheckIn = () => httpClient.post({ path: '/daily-check-ins', body: null });

export const getDailyCheckInThisWeek = () => httpClient.get({ path: '/daily-check-ins/this-week' });

export const getRewardPointById = (id: RewardPointId) =>
  httpClient.get({ path: '/reward-points/:id', params: { id } });
