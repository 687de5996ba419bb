import { featureSlice } from '@/store/featureSlice';

export const ReportLaborSlice = featureSlice('ReportLabor', {
  /** That the productivity report was last asked about, "YYYY-MM-DD"; this one before any was chosen. */
  month: '',
});

export const changeReportLaborFilter = (month: string) => ReportLaborSlice.update({ month });
