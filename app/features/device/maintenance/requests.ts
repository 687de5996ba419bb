import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { keepLocalUpdates } from '@/services/response/localUpdates';
import { coerceTo, mapResponse, responseAs } from '@/services/response/responseAs';
import { sentCache } from '@/services/sentCache';
import { requestsOf } from '@/store/requests';

import { askMachine } from '../assets/requests';
import { DeviceSlice } from '../slice';
import { PREFIX } from '../types';
import { newestNote, type TypedNote } from '../useNote';
import {
  job,
  maintenance,
  type MaintenanceId,
  type MaintenanceItem,
  type NeededPart,
  neededPart,
  type NotedDate,
  notedDate,
  type OfferedPart,
  offeredPart,
  type PlannedLine,
  plannedLine,
} from './types';

const { reads, creates, deletes, transitions } = requestsOf(PREFIX, DeviceSlice);
/** No slice: these requests cover the whole screen with a loading indicator, unlike a reload. */
const ofMachine = requestsOf(PREFIX);

/** URL for the days on which somebody noted a maintenance. */
const NOTED = `${Endpoints.DEVICE}mantain_update`;

export const getDeviceMantainUpdate = reads('GET_DEVICE_MANTAIN_UPDATE', (id_TaiSan: number) =>
  responseAs({ result: [notedDate] }, request(NOTED, 'get', { id_TaiSan })),
);
/** `ngay_BaoDuong` has the format "DD/MM/YYYY". */
export const postDeviceMantainUpdate = creates(
  'POST_DEVICE_MANTAIN_UPDATE',
  (added: { id_TaiSan: number; ngay_BaoDuong: string }) => request<ServerMessage>(NOTED, 'post', added),
);
export const deleteDeviceMantainUpdate = deletes('DELETE_DEVICE_MANTAIN_UPDATE', (noted: NotedDate) =>
  request<ServerMessage>(NOTED, 'delete', noted),
);

/** First version of maintenances. */
const LINE = `${Endpoints.DEVICE}mantain_history/{id_LichBaoDuong_ChiTiet}`;

const lineReply = { result: plannedLine, listNoiDungBaoDuong: [job] };

/** All that the user sees, as the back end may not return who has started it. A colleague's note is merged in. */
const decisive = (Object.keys(plannedLine) as (keyof PlannedLine)[]).filter(field => field !== 'ghiChu');

/** Keeps the times and the note that were sent, as the response may lack them. */
const sentOfLine = sentCache<Partial<PlannedLine>>('maintenance line');

const askLine = (id_LichBaoDuong_ChiTiet: number) =>
  mapResponse(
    data => {
      const { result, ...others } = coerceTo(lineReply, data);
      const shown = { ...result, ...sentOfLine.of(id_LichBaoDuong_ChiTiet) };
      return { ...others, result: keepLocalUpdates(result, {}, shown) };
    },
    request(fillUrl(LINE, { id_LichBaoDuong_ChiTiet }), 'get', { id_LichBaoDuong_ChiTiet }),
    lineReply,
  );
export const getDeviceMantainHistoryDetail = reads('GET_DEVICE_MANTAIN_HISTORY_DETAIL', askLine);
/** Starts or completes the maintenance, depending on which field `time` has. */
export const putDeviceMantainHistoryDetail = transitions(
  'PUT_DEVICE_MANTAIN_HISTORY_DETAIL',
  async (
    held: PlannedLine,
    id_LichBaoDuong_ChiTiet: number,
    time: Partial<Pick<PlannedLine, 'thoiGianBatDau' | 'thoiGianHoanThanh'>>,
    typed: TypedNote,
  ) => {
    const changed = newestNote(typed, held.ghiChu).then(ghiChu => ({ ...time, ghiChu }));
    const reply = await request<ServerMessage>(
      fillUrl(LINE, { id_LichBaoDuong_ChiTiet }),
      'put',
      changed.then(fields => ({ ...held, ...fields })),
    );
    const before = sentOfLine.of(id_LichBaoDuong_ChiTiet);
    sentOfLine.keep(id_LichBaoDuong_ChiTiet, { ...before, ...(await changed) });
    return reply;
  },
  {
    staleCheck: {
      read: async (_, id) => (await askLine(id)).data.result,
      compareBy: line => decisive.map(field => line[field]),
    },
  },
);

/** Second version of maintenances. */
const MAINTENANCES = `${Endpoints.DEVICE}v3/bao-duong/`;
const MAINTENANCE = `${MAINTENANCES}{id_BaoDuong_CT}`;
const PARTS = `${Endpoints.DEVICE}v3/linh-kien-bao-duong`;

const askMaintenance = (asked: MaintenanceId) =>
  responseAs(
    { result: maintenance, listLinhKienYeuCau: [neededPart], listCongViec: [job] },
    request(fillUrl(MAINTENANCE, { id_BaoDuong_CT: asked.id_BaoDuong_CT }), 'get', asked),
  );
export const getMantainDetailVersionSecond = reads('GET_MANTAIN_DETAIL_VERSION_SECOND', askMaintenance);
/** `ngayBaoDuong` is in milliseconds. The request includes the machine's data, which is reloaded for it. */
export const postCreateMantainDetailVersionSecond = ofMachine.creates(
  'POST_CREATE_MANTAIN_DETAIL_VERSION_SECOND',
  (id_TaiSan: number, planned: { id_CapBD: number; ngayBaoDuong: number }) =>
    request<ServerMessage>(
      MAINTENANCES,
      'post',
      askMachine(id_TaiSan).then(({ data }) => ({ ...data.result, ...planned })),
    ),
);
const maintenanceNow = async (_: MaintenanceItem, asked: MaintenanceId) =>
  (await askMaintenance(asked)).data.result;
/** Starts or completes the maintenance, depending on which field `time` has. */
export const putMantainDetailVersionSecond = transitions(
  'PUT_MANTAIN_DETAIL_VERSION_SECOND',
  (
    held: MaintenanceItem,
    { id_BaoDuong_CT }: MaintenanceId,
    time: Partial<Pick<MaintenanceItem, 'batDauBD' | 'ketThucBD'>>,
    typed: TypedNote,
  ) =>
    request<ServerMessage>(
      fillUrl(MAINTENANCE, { id_BaoDuong_CT }),
      'put',
      newestNote(typed, held.ghiChu).then(ghiChu => ({ ...held, ...time, ghiChu })),
    ),
  { staleCheck: { read: maintenanceNow, compareBy: ({ batDauBD, ketThucBD }) => [batDauBD, ketThucBD] } },
);
export const deleteMantainDetailVersionSecond = ofMachine.deletes(
  'DELETE_MANTAIN_DETAIL_VERSION_SECOND',
  (id_BaoDuong_CT: number) =>
    request<ServerMessage>(fillUrl(MAINTENANCE, { id_BaoDuong_CT }), 'delete', { id_BaoDuong_CT }),
);
/** Spare parts for a group of machines. The back end lists all of them under maintenance level 1. */
export const getListLinhKienBaoDuong = reads('GET_LIST_LINH_KIEN_BAO_DUONG', (id_NhomTaiSan: number) =>
  responseAs({ result: [offeredPart] }, request(PARTS, 'get', { id_NhomTaiSan, id_CapBD: 1 })),
);
/** The request includes the whole maintenance: a stale one would reopen what a colleague has completed. */
export const postCreateLinhKienBaoDuong = creates(
  'POST_CREATE_LINH_KIEN_BAO_DUONG',
  (held: MaintenanceItem, _: MaintenanceId, listLinhKienYeuCau: OfferedPart[]) =>
    request<ServerMessage>(PARTS, 'post', { ...held, listLinhKienYeuCau }),
  { staleCheck: { read: maintenanceNow, compareBy: ({ ketThucBD }) => ketThucBD } },
);
export const deleteLinhKienBaoDuong = deletes('DELETE_LINH_KIEN_BAO_DUONG', (part: NeededPart) =>
  request<ServerMessage>(PARTS, 'delete', part),
);
