import { createReducer } from '@/store/createReducer';

export const PREFIX = 'app/features/report/finance/';

const CHANGE = `${PREFIX}REPORT_LABOR_CHANGE_FILTER`;

/** The month that the productivity report was last asked about, "YYYY-MM-DD"; this one before any was chosen. */
export const ReportLaborSlice = createReducer(
  { month: '' },
  { [CHANGE]: (_, { payload }: { payload: string }) => ({ month: payload }) },
);

export const changeReportLaborFilter = (month: string) => ({ type: CHANGE, payload: month });
