import { featureSlice } from '@/store/featureSlice';

export const ReportLaborSlice = featureSlice('ReportLabor', {
  /** Month last chosen in the productivity report, "YYYY-MM-DD"; empty for the current one. */
  month: '',
});

export const changeReportLaborFilter = (month: string) => ReportLaborSlice.update({ month });
