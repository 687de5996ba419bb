import { actionsOf } from '@/store/actions';

import { PREFIX } from './requests';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).IQASagas);

/** Months as MM/YYYY. */
export const exportExcelIQAReport = action(
  'IQA_REPORT_EXPORT_EXCEL',
  (tuThang: string, denThang: string) => ({
    tuThang,
    denThang,
  }),
);
