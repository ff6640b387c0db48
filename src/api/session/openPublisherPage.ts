import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import type { User } from '../users/contract';
import { withinSession } from './withinSession';

/** Opens a page of the publisher, such as a survey, which learns whose account it is about. */
export const openPublisherPage = ({ id, nickname }: User, shortLink: string) =>
  withinSession(
    TesselSDKService.openShortLink({
      shortLink,
      gameData: { role_id: id, role_name: nickname || 'Unknown' },
    }),
  );
