/*
 * Builds the actions that ask for the three lists of bills, all with the payload `{ query,
 * loadMore }` made by `page`. The sagas are given as a dynamic import, so this module doesn't load
 * them up front.
 */
import { actionsOf } from '@/store/actions';

import type { BillQuery } from '../bills/types';
import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ExportSagas);

const page = (query: BillQuery, loadMore: boolean) => ({ query, loadMore });

export const getListRequestProvidingAttachment = action('GET_LIST_REQUEST_PROVIDING_ATTACHMENT', page);
export const getListExportConvertBill = action('GET_LIST_EXPORT_CONVERT_BILL', page);
export const getListExportInternalTransferBill = action('GET_LIST_EXPORT_INTERNAL_TRANSFER_BILL', page);
