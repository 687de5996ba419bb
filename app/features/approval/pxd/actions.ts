import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PXDQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PXDSagas);

export const getListPXD_ExportBillStart = action(
  'GET_LIST_PXD_EXPORT_BILL_START',
  (param: PXDQuery, loadMore: boolean) => ({ param, loadMore }),
);
