import type { ChattingContextReport } from '../reports/mutations';
import { fails, retired } from './retired';

export const legacyMiscReportApi = retired({
  createMiscReport: fails<(report: Record<string, unknown>) => Promise<unknown>>,
  getMiscReport: fails,
  updateMiscReport: fails,
  deleteMiscReport: fails,
  createChattingContextReport: fails<(report: ChattingContextReport) => Promise<unknown>>,
});
