import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DeNghiFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PaymentOrderSagas);

export const getListPaymentOrder = action(
  'GET_LIST_PAYMENT_ORDER_START',
  (param: DeNghiFilter, loadMore: boolean) => ({ param, loadMore }),
);
