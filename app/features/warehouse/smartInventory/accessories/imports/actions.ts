import { actionsOf } from '@/store/actions';

import type { BillQuery } from '../bills/types';
import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ImportSagas);

const page = (query: BillQuery, loadMore: boolean) => ({ query, loadMore });

export const getListImportInventoryBill = action('GET_LIST_IMPORT_INVENTORY_BILL', page);
export const getListImportFromBranchBill = action('GET_LIST_IMPORT_FROM_BRANCH_BILL', page);
