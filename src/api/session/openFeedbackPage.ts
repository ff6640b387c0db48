import { TesselSDKService } from '@/platform/publisher-sdk/TesselSDKService';

import type { User } from '../users/contract';

/** Where people write to the publisher, who learns whose account it is about. */
export const openFeedbackPage = ({ id, nickname }: User) =>
  TesselSDKService.openShortLink({
    shortLink: 'sorrelwick.report',
    gameData: { role_id: id, role_name: nickname || 'Unknown' },
  });
