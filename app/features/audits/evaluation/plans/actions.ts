/*
 * Declares the actions that export a report and open a document; their sagas are imported only
 * through the function given to `actionsOf`.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../slice';
import type { GroupID } from './groups';

const action = actionsOf(`${PREFIX}plans/`, async () => (await import('./sagas')).PlansSagas);

/** Months as MM/YYYY. */
export const exportReportToExcel = action(
  'EXPORT_EXCEL',
  (groupID: GroupID, tuThang: string, denThang: string) => ({ groupID, tuThang, denThang }),
);

export const openDocument = action('OPEN_DOCUMENT', (fileUrl: string, tenFile: string) => ({
  fileUrl,
  tenFile,
}));
