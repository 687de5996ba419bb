import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request, requestMove } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';
import { bindAtOnce } from '@/store/watchers';
import { handOver, quietWorker } from '@/store/workers';

import {
  batch,
  batchRecord,
  cell,
  dayCell,
  type DryerNotifyRequest,
  type DryingTime,
  enteredLine,
  group,
  marksRow,
  overview,
  passedLine,
  pastCheck,
  type Piece,
  PREFIX,
  product,
  productLine,
  room,
  roomCheck,
  type SentItem,
  stockRow,
  timeRow,
} from './types';

const DRYER = main('dryer/');
const ROOM = `${DRYER}rooms/{id_PhongSay}`;
const PLACE = `${DRYER}places/{id_ViTri}`;
const BATCH = `${DRYER}batches/{id_LoSay}`;
const CHECKS = `${DRYER}room-checks`;
const REPORTS = `${DRYER}reports/`;

const { reads, adds, deletes, sets } = requestsOf(PREFIX);

export const loadListDryerRooms = reads('DRYER_DIAGRAM_GET_ROOMS', () =>
  told([room], request(`${DRYER}rooms`)),
);

/** All places of a room, each with the batch that comes first. */
export const getRoomDetail = reads('DRYER_DIAGRAM_ROOM_DETAIL', (id_PhongSay: number) =>
  told([cell], request(fillUrl(`${ROOM}/batches`, { id_PhongSay }))),
);

/** All places of a room, each with what is on it in all. */
export const getRoomDetailLoSay = reads('DRYER_DIAGRAM_ROOM_DETAIL_LOSAY', (id_PhongSay: number) =>
  told([cell], request(fillUrl(`${ROOM}/places`, { id_PhongSay }))),
);

export const getCavityDetail = reads('DRYER_DIAGRAM_CAVITY_DETAIL', (id_ViTri: number) =>
  told([group], request(fillUrl(PLACE, { id_ViTri }))),
);

/** The place whose label was scanned, as `getCavityDetail` tells it; none where nothing stands there. */
export const getLocationDryerWithScanQRCode = reads('GET_LOCATION_DRYER_WITH_SCAN_QRCODE', (qrcode: string) =>
  told([group], request(fillUrl(`${DRYER}labels/{qrcode}`, { qrcode }))),
);

export const getListProduct = reads('DRYER_DIAGRAM_LIST_PRODUCT', (maChiNhanh: string) =>
  told([product], request(fillUrl(`${DRYER}products/{maChiNhanh}`, { maChiNhanh }))),
);

/** By colour, or with 1 by colour and size. */
export const getDetailProduct = reads('DRYER_DIAGRAM_LIST_ADD_PRODUCT', (idDanChuyen: number, iChon: 0 | 1) =>
  told([productLine], request(fillUrl(`${DRYER}lines/{idDanChuyen}/{iChon}`, { idDanChuyen, iChon }))),
);

export const addProduct = adds(
  'DRYER_DIAGRAM_ADD_PRODUCT',
  (
    param: { id_ViTri: number; id_DanChuyen: number; maHang: string; pO: string } & DryingTime & {
        items: SentItem[];
      },
  ) => told({ idLoSay: 0 }, request(fillUrl(PLACE, { id_ViTri: param.id_ViTri }), 'post', param)),
);

export const getMaHangDetail = reads('DRYER_DIAGRAM_MAHANG_DETAIL', (id_LoSay: number) =>
  told([batchRecord], request(fillUrl(BATCH, { id_LoSay }))),
);

export const getMauCoDaNhap = reads('DRYER_DIAGRAM_GET_MAUCO_DANHAP', (id_LoSay: number) =>
  told([enteredLine], request(fillUrl(`${BATCH}/lines`, { id_LoSay }))),
);

export const checkLoSay = reads('DRYER_DIAGRAM_CHECK_GET_LOSAY', (id_LoSay: number) =>
  told([batch], request(fillUrl(`${BATCH}/check`, { id_LoSay }))),
);

/** The back end decides by humidity and quantities whether it has passed. */
export const addLoSay = adds(
  'DRYER_DIAGRAM_CHECK_ADD_LOSAY',
  (param: { id_LoSay: number; doAmThucTe: string; doAmTieuChuan?: number; items: SentItem[] }) =>
    request(fillUrl(`${BATCH}/check`, { id_LoSay: param.id_LoSay }), 'post', param),
);

/** Reads a batch that is to dry again; `updateLoSayLai` has it dried. */
export const updateLoSay = reads('DRYER_DIAGRAM_UPDATE_GET_LOSAY', (id_LoSay: number) =>
  told([{ ...batch, items: [enteredLine] }], request(fillUrl(`${BATCH}/again`, { id_LoSay }))),
);

export const updateLoSayLai = sets('DRYER_DIAGRAM_UPDATE_LOSAY', (param: { id_LoSay: number } & DryingTime) =>
  request(fillUrl(`${BATCH}/again`, { id_LoSay: param.id_LoSay }), 'put', param),
);

export const getExportLoSay = reads('DRYER_DIAGRAM_EXPORT_GET_LOSAY', (id_LoSay: number) =>
  told([passedLine], request(fillUrl(`${BATCH}/export`, { id_LoSay }))),
);

export const xuatSay = adds(
  'DRYER_DIAGRAM_EXPORT_ADD_LOSAY',
  (param: { id_LoSay: number; items: SentItem[] }) =>
    request(fillUrl(`${BATCH}/export`, { id_LoSay: param.id_LoSay }), 'post', param),
);

export const updateLocation = adds(
  'DRYER_UPDATE_LOCATION',
  (param: { id_LoSay: number; id_ViTriMoi: number; items: (Piece & { soLuongChuyen: number })[] }) =>
    requestMove(fillUrl(`${BATCH}/place`, { id_LoSay: param.id_LoSay }), param),
);

export const deleteMauCo = deletes('DRYER_DELETE_MAUCO', (id_LoSayChiTiet: number) =>
  request(fillUrl(`${DRYER}batch-lines/{id_LoSayChiTiet}`, { id_LoSayChiTiet }), 'delete'),
);

const SEND_NOTIFICATION = `${PREFIX}DRYER_SEND_NOTIFICATION`;
// Goes out by itself, whatever the user is doing then.
bindAtOnce({
  type: SEND_NOTIFICATION,
  mode: 'every',
  worker: quietWorker(
    handOver(({ param }: { param: DryerNotifyRequest }) => request(`${DRYER}notifications`, 'post', param)),
  ),
});
export const sendNotification = (param: DryerNotifyRequest) => ({
  type: SEND_NOTIFICATION,
  payload: { param },
});

/** The check of a room at a time mark of a day, if there was one. */
export const getListReports = reads('DRYER_REPORT_LIST', (id_PhongSay: number, ngay: string, moc: number) =>
  told([roomCheck], request(fillUrl(`${CHECKS}/{id_PhongSay}/{ngay}/{moc}`, { id_PhongSay, ngay, moc }))),
);

interface Measured {
  nhietDo_KiemTra: string;
  doAm_KiemTra: string;
  ghiChu: string;
}

export const insertBaoCao = adds(
  'DRYER_INSERT_BAOCAO',
  (param: { id_PhongSay: number; ngay: string; moc: number } & Measured) =>
    told({ id_KiemTraPS: 0 }, request(CHECKS, 'post', param)),
);

export const updateReport = sets('DRYER_UPDATE_REPORT', (param: { id_KiemTraPS: number } & Measured) =>
  request(fillUrl(`${CHECKS}/{id_KiemTraPS}`, { id_KiemTraPS: param.id_KiemTraPS }), 'put', param),
);

export const getListHistory = reads('DRYER_GET_HISTORY_CHECKROOM', (id_PhongSay: number, ngay: string) =>
  told([pastCheck], request(fillUrl(`${CHECKS}/{id_PhongSay}/{ngay}`, { id_PhongSay, ngay }))),
);

export const getBaoCaoMocGio = reads('DRYER_BAOCAO_MOCTG', (ngay: string) =>
  told({ items: [marksRow] }, request(fillUrl(`${REPORTS}marks/{Ngay}`, { Ngay: ngay }))),
);

export const getBaoCaoThoiGian = reads('DRYER_BAOCAO_THOIGIAN', (nam: number, thang: string) =>
  told({ items: [dayCell] }, request(fillUrl(`${REPORTS}days/{Nam}/{Thang}`, { Nam: nam, Thang: thang }))),
);

export const getBaoCaoStock = reads('DRYER_BAOCAO_STOCK', (id_PhongSay: number) =>
  told([stockRow], request(fillUrl(`${REPORTS}stock/{id_PhongSay}`, { id_PhongSay }))),
);

export const getDuThoiGianSay = reads('DRYER_BAOCAO_DUGIOSAY', (id_PhongSay: number) =>
  told({ detail: [timeRow] }, request(fillUrl(`${REPORTS}times/{id_PhongSay}`, { id_PhongSay }))),
);

export const getBCTQ = reads('DRYER_BAOCAO_BCTQ', (id_PhongSay: number) =>
  told(overview, request(fillUrl(`${REPORTS}overview/{id_PhongSay}`, { id_PhongSay }))),
);
