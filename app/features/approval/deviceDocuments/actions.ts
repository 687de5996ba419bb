import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { DeviceTransferSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DeviceTransferSagas);

export const { deviceTransferReceivedDataSuccess } = DeviceTransferSlice.actions;

const list = (name: string) =>
  action(name, (param: T.DeviceFilter, loadMore: boolean) => ({ param, loadMore }));
export const getListDeviceTransfer = list('GET_LIST_DEVICE_TRANSFER');
export const getListDeviceExportBill = list('GET_LIST_DEVICE_EXPORT_BILL');

export type TransferId = Record<'id_QuyetDinh', number | string>;
export type ExportBillId = Record<'id_PhieuXuat', number | string>;

const detail = <Id>(name: string) => action(name, (param: Id) => ({ param }));
export const getDeviceTransferDetail = detail<TransferId>('GET_DEVICE_TRANSFER_DETAIL');
export const getDeviceExportBillDetail = detail<ExportBillId>('GET_DEVICE_EXPORT_BILL_DETAIL');

/** With the document, merged with the level that signs. */
const decision = <Id>(name: string) =>
  action(name, (param: Id, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }));
export const putDeviceTransferDetail = decision<TransferId>('PUT_DEVICE_TRANSFER_DETAIL');
export const putDeviceExportBillDetail = decision<ExportBillId>('PUT_DEVICE_EXPORT_BILL_DETAIL');
