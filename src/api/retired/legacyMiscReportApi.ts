import { fails, retired } from './retired';

export const legacyMiscReportApi = retired({
  createMiscReport: fails,
  getMiscReport: fails,
  updateMiscReport: fails,
  deleteMiscReport: fails,
  createChattingContextReport: fails,
});
