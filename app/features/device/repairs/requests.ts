import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { DeviceSlice } from '../slice';
import { type DeviceItem, PREFIX, type SparePartItem } from '../types';
import { newestNote, type TypedNote } from '../useNote';
import { isOver, stageOfRequest } from './stages';
import {
  partOfRepair,
  partOfRequest,
  type Repair,
  repair,
  type RepairId,
  repairNorm,
  type RepairNormItem,
  type RepairRequest,
  repairRequest,
} from './types';

const { reads, creates, deletes, transitions } = requestsOf(PREFIX, DeviceSlice);

/** First version of repairs. */
const REQUESTS = `${Endpoints.DEVICE}suachua`;
const REQUEST = `${REQUESTS}/{id_YeuCau}`;

type Fault = DeviceItem & { moTaLoi: string };

export const reportDeviceError = creates('REPORT_DEVICE_ERROR', (fault: Fault) =>
  request<ServerMessage>(REQUESTS, 'post', fault),
);
const askRequest = (id_YeuCau: number) =>
  responseAs(
    { result: repairRequest, listCapPhuTung: [partOfRequest] },
    request(fillUrl(REQUEST, { id_YeuCau }), 'get', { id_YeuCau }),
  );
export const getDeviceErrorHistoryDetail = reads('GET_DEVICE_ERROR_HISTORY_DETAIL', askRequest);
const requestNow = async ({ id_YeuCau }: RepairRequest) => (await askRequest(id_YeuCau)).data.result;
/** Starts or completes the repair. */
export const putDeviceFixErrorSuccess = transitions(
  'PUT_DEVICE_FIX_ERROR_SUCCESS',
  (held: RepairRequest, iddmTrangThai: number, typed: TypedNote) =>
    request<ServerMessage>(
      fillUrl(REQUEST, { id_YeuCau: held.id_YeuCau }),
      'put',
      newestNote(typed, held.ghiChu).then(ghiChu => ({ ...held, iddmTrangThai, ghiChu })),
    ),
  { staleCheck: { read: requestNow, compareBy: ({ iddmTrangThai }) => iddmTrangThai } },
);
/** The request includes the whole repair: a stale one would reopen what a colleague has completed. */
export const postDeviceErrorHistoryDetail = creates(
  'POST_DEVICE_ERROR_HISTORY_DETAIL',
  (held: RepairRequest, part: SparePartItem & { khoiLuong: number }) =>
    request<ServerMessage>(fillUrl(REQUEST, { id_YeuCau: held.id_YeuCau }), 'post', {
      ...held,
      listPhuTung: [part],
    }),
  {
    staleCheck: { read: requestNow, compareBy: ({ iddmTrangThai }) => isOver(stageOfRequest(iddmTrangThai)) },
  },
);
export const deleteSuaChuaCapPhuTung = deletes(
  'DELETE_SC_CAP_PHU_TUNG',
  (line: { id_YeuCau: number; id_CapPhuTung: number }) =>
    request<ServerMessage>(fillUrl(REQUEST, { id_YeuCau: line.id_YeuCau }), 'delete', line),
);

/** Second version of repairs. */
const REPAIRS = `${Endpoints.DEVICE}v2/sua-chua`;
const REPAIR = `${REPAIRS}/{id_SuaChua}`;

export const getListTypeRepair = reads('GET_LIST_TYPE_REPAIR', (id_NhomTaiSan: number) =>
  responseAs(
    { result: [repairNorm] },
    request(`${Endpoints.DEVICE}v2/list-dinh-muc-sua-chua`, 'get', { id_NhomTaiSan }),
  ),
);
export const postCreateRepair = creates(
  'POST_CREATE_REPAIR',
  (fault: DeviceItem & { listDinhMucThoiGian: RepairNormItem[] }) =>
    request<ServerMessage>(REPAIRS, 'post', fault),
);
const askRepair = (asked: RepairId) =>
  responseAs(
    { result: repair, listSuaChua_PhuTung: [partOfRepair] },
    request(fillUrl(REPAIR, { id_SuaChua: asked.id_SuaChua }), 'get', asked),
  );
export const getRepairDetail = reads('GET_REPAIR_DETAIL', askRepair);
/** Starts or completes the repair. */
export const putRepairDetail = transitions(
  'PUT_REPAIR_DETAIL',
  (held: Repair, { id_SuaChua }: RepairId, trangThai: number, typed: TypedNote) =>
    request<ServerMessage>(
      fillUrl(REPAIR, { id_SuaChua }),
      'put',
      newestNote(typed, held.xacNhan_QC, 'QC xác nhận').then(xacNhan_QC => ({
        ...held,
        trangThai,
        xacNhan_QC,
      })),
    ),
  {
    staleCheck: {
      read: async (_, asked) => (await askRepair(asked)).data.result,
      compareBy: ({ trangThai }) => trangThai,
    },
  },
);
const issuedAt = (id_SuaChua_PT: number) =>
  fillUrl(`${Endpoints.DEVICE}v2/xoa-phu-tung-sua-chua/{id_SuaChua_PT}`, { id_SuaChua_PT });
type IssuedToRepair = RepairId & {
  listSuaChua_PhuTung: (SparePartItem & { soLuong_ThucTe: number })[];
};
export const postAddNewPhuTung = creates('POST_ADD_NEW_PHU_TUNG', (issued: IssuedToRepair) =>
  request<ServerMessage>(fillUrl(REPAIR, { id_SuaChua: issued.id_SuaChua }), 'post', issued),
);
export const deleteCapPhuTung = deletes('DELETE_SUA_CHUA_CAP_PHU_TUNG', (line: { id_SuaChua_PT: number }) =>
  request<ServerMessage>(issuedAt(line.id_SuaChua_PT), 'delete', line),
);
