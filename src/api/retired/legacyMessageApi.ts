import { fails, retired } from './retired';

export const legacyMessageApi = retired({ retryChatMessage: fails });
