import { useMutation } from '@tanstack/react-query';

import type { MutationMeta } from '../cache/mutationMeta';
import { legacyMiscReportApi } from '../retired/legacyMiscReportApi';

export const useMiscReportCreateMutation = (meta?: MutationMeta) =>
  useMutation({
    meta,
    mutationFn: (report: Record<string, unknown>) => legacyMiscReportApi.createMiscReport(report),
  });
