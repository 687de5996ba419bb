import type { Reply } from '@/components/documents/replyNotice';

import { DeviceTransferSlice } from './slice';
import * as T from './types';

export const { deviceTransferReceivedDataSuccess } = DeviceTransferSlice.actions;

const list = (type: string) => (param: T.DeviceFilter, loadMore: boolean) => ({
  type,
  payload: { param, loadMore },
});
export const getListDeviceTransfer = list(T.GET_LIST_DEVICE_TRANSFER);
export const getListDeviceExportBill = list(T.GET_LIST_DEVICE_EXPORT_BILL);

export type TransferId = Record<'id_QuyetDinh', number | string>;
export type ExportBillId = Record<'id_PhieuXuat', number | string>;

const detail =
  <Id>(type: string) =>
  (param: Id) => ({ type, payload: { param } });
export const getDeviceTransferDetail = detail<TransferId>(T.GET_DEVICE_TRANSFER_DETAIL);
export const getDeviceExportBillDetail = detail<ExportBillId>(T.GET_DEVICE_EXPORT_BILL_DETAIL);

export interface DecisionRequest<Id> {
  /** The document, merged with the level that signs. */
  param: Id;
  onSuccess: (reply: Reply) => void;
}
const decision =
  <Id>(type: string) =>
  (param: Id, onSuccess: DecisionRequest<Id>['onSuccess']) => ({ type, payload: { param, onSuccess } });
export const putDeviceTransferDetail = decision<TransferId>(T.PUT_DEVICE_TRANSFER_DETAIL);
export const putDeviceExportBillDetail = decision<ExportBillId>(T.PUT_DEVICE_EXPORT_BILL_DETAIL);
