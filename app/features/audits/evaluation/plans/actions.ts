import { actionsOf } from '@/store/actions';

import { PREFIX } from '../slice';
import type { GroupID } from './groups';

const action = actionsOf(`${PREFIX}plans/`, async () => (await import('./sagas')).PlansSagas);

/** Months as MM/YYYY. */
export const exportReportToExcel = action(
  'EXPORT_EXCEL',
  (groupID: GroupID, tuThang: string, denThang: string) => ({ groupID, tuThang, denThang }),
);

const ofPlan = (idKeHoach: number, onSuccess?: () => void) => ({ idKeHoach, onSuccess });
/** Of a plan's result, where its id isn't known. */
export const submitRealityOfPlan = action('SUBMIT_REALITY_OF_PLAN', ofPlan);
export const approvalRealityOfPlan = action('APPROVAL_REALITY_OF_PLAN', ofPlan);
export const cancelRealityOfPlan = action('CANCEL_REALITY_OF_PLAN', ofPlan);

export const openDocument = action('OPEN_DOCUMENT', (fileUrl: string, tenFile: string) => ({
  fileUrl,
  tenFile,
}));
