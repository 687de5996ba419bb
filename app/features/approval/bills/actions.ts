import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { BillDetail, BillId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).BillSagas);

const get = (name: string) =>
  action(name, (param: BillId, onSuccess?: (bill: BillDetail) => void) => ({ param, onSuccess }));
export const getBillDetailPXVTStart = get('GET_BILL_DETAIL_PXVT_START');
export const getBillDetailPXTPStart = get('GET_BILL_DETAIL_PXTP_START');
