import { actionsOf } from '@/store/actions';

import { type KhoPL, PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).StockReportSagas);

export const getListStockReportInventoryAttachment = action(
  'GET_LIST_STOCK_REPORT_INVENTORY_ATTACHMENT',
  (kho: KhoPL) => ({ kho }),
);
