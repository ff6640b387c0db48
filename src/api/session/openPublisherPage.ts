import type { QueryClient } from '@tanstack/react-query';

import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import type { User } from '../users/contract';
import { asSignedIn } from './asSignedIn';

/** The app is covered until the page opens, and a sign-in before it may never end. */
const SIGN_IN_LIMIT = 30_000;

/** Opens a page of the publisher, such as a survey, which learns whose account it is about. */
export const openPublisherPage = (
  queryClient: QueryClient,
  { id, nickname }: User,
  shortLink: string,
) =>
  asSignedIn(
    queryClient,
    () =>
      TesselSDKService.openShortLink({
        shortLink,
        gameData: { role_id: id, role_name: nickname || 'Unknown' },
      }),
    SIGN_IN_LIMIT,
  );
