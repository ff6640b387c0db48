import { fails, retired } from './retired';

export const legacyAutoStatusMessageApi = retired({
  findMyAutoStatusMessageApplication: fails,
  createAutoStatusMessageApplication: fails,
  updateAutoStatusMessageApplication: fails,
  deleteAutoStatusMessageApplication: fails,
  getIpAddress: fails,
});
