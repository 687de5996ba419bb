import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { registerWorker } from '@/store/watchers';
import { passResponse, quietWorker } from '@/store/workers';

import {
  type Batch,
  batchCell,
  batchRecord,
  cell,
  dayCell,
  type DryerBatchRecord,
  type DryerNotifyRequest,
  type DryingTime,
  enteredLine,
  group,
  marksRow,
  type Measured,
  measuredOf,
  measuredTexts,
  overview,
  passedLine,
  pastCheck,
  product,
  productLine,
  room,
  type RoomCheck,
  roomCheck,
  scanned,
  type SentItem,
  stockRow,
  timeRow,
  typedOf,
} from './types';

export const PREFIX = 'app/features/smartInventory/DryerRoom/';

const { reads, readsInPlace, creates, updates, transitions, deletes } = requestsOf(PREFIX);

const askRooms = () => responseAs([room], request(Endpoints.DRYING_LOAD_DRYERROOM));
export const loadListDryerRooms = reads('DRYER_DIAGRAM_GET_ROOMS', askRooms);

/** All places of a room, each with its first batch. */
const askBatches = (id_PhongSay: number) =>
  responseAs([batchCell], request(fillUrl(Endpoints.DRYING_GET_ROOMDETAIL, { id_PhongSay })));
export const getRoomDetail = reads('DRYER_DIAGRAM_ROOM_DETAIL', askBatches);

/** All places of a room, each with the total quantity on it. */
const askPlaces = (id_PhongSay: number) =>
  responseAs([cell], request(fillUrl(Endpoints.DRYING_GET_ROOMDETAILLOSAY, { id_PhongSay })));
export const getRoomDetailLoSay = reads('DRYER_DIAGRAM_ROOM_DETAIL_LOSAY', askPlaces);

export const getCavityDetail = reads('DRYER_DIAGRAM_CAVITY_DETAIL', (id_ViTri: number) =>
  responseAs([group], request(fillUrl(Endpoints.DRYING_GET_CAVITYDETAIL, { id_Vitri: id_ViTri }))),
);

/** Finds the place with the scanned label; empty if there are no goods on it. */
export const getLocationDryerWithScanQRCode = reads('GET_LOCATION_DRYER_WITH_SCAN_QRCODE', (qrcode: string) =>
  responseAs([scanned], request(fillUrl(Endpoints.DRYING_QRCODE, { qrcode }))),
);

/** Reloads both lists of places while the plan is open, as colleagues put goods in and take them out. */
export const followRoom = readsInPlace('DRYER_DIAGRAM_FOLLOW', (id_PhongSay: number) => {
  const asked = [askBatches(id_PhongSay), askPlaces(id_PhongSay)] as const;
  return Promise.all(asked).then(([batches, places]) => ({
    ...batches,
    data: { batches: batches.data, places: places.data },
  }));
});

export const getListProduct = reads('DRYER_DIAGRAM_LIST_PRODUCT', (maChiNhanh: string) =>
  responseAs([product], request(fillUrl(Endpoints.DRYING_GET_LISTPRODUCT, { maChiNhanh }))),
);

/** `iChon` 0 returns the pieces by colour, 1 by colour and size. */
export const getDetailProduct = reads('DRYER_DIAGRAM_LIST_ADD_PRODUCT', (idDanChuyen: number, iChon: 0 | 1) =>
  responseAs([productLine], request(fillUrl(Endpoints.DRYING_GET_DETAILPRODUCT, { idDanChuyen, iChon }))),
);

export const addProduct = creates(
  'DRYER_DIAGRAM_ADD_PRODUCT',
  (
    param: { id_ViTri: number; id_DanChuyen: number; maHang: string; pO: string } & DryingTime & {
        items: SentItem[];
      },
  ) =>
    responseAs(
      { idLoSay: 0 },
      request(fillUrl(Endpoints.DRYING_ADD_PRODUCT, { id_ViTri: param.id_ViTri }), 'post', param),
    ),
);

const askRecords = (id_LoSay: number) =>
  responseAs([batchRecord], request(fillUrl(Endpoints.DRYING_GET_MAHANG, { id_LoSay })));
export const getMaHangDetail = reads('DRYER_DIAGRAM_MAHANG_DETAIL', askRecords);

/** Finds the record of a batch, as the response may contain others, too. */
export const recordOf = (id_LoSay: number, records: readonly DryerBatchRecord[] | undefined) =>
  records?.find(({ idLoSay }) => idLoSay === id_LoSay);

/** Reloads the record of a batch: a colleague may have checked it meanwhile, or started to dry it again. */
const readRecord = ({ idLoSay }: DryerBatchRecord) =>
  askRecords(idLoSay).then(({ data }) => recordOf(idLoSay, data));
const stateIn = ({ ketQua, thoiGianKetThucThucTe }: DryerBatchRecord) => [ketQua, thoiGianKetThucThucTe];

export const getMauCoDaNhap = reads('DRYER_DIAGRAM_GET_MAUCO_DANHAP', (id_LoSay: number) =>
  responseAs([enteredLine], request(fillUrl(Endpoints.DRYING_GET_MAUCODANHAP, { id_LoSay }))),
);

/** The back end rejects this if the batch has been checked already. */
export const checkLoSay = reads('DRYER_DIAGRAM_CHECK_GET_LOSAY', (id_LoSay: number) =>
  responseAs([enteredLine], request(fillUrl(Endpoints.DRYING_GET_CHECK_GET_LOSAY, { id_LoSay }))),
);

/** Saves a check. The back end decides by humidity and quantities whether the batch has passed. */
export const addLoSay = transitions(
  'DRYER_DIAGRAM_CHECK_ADD_LOSAY',
  (
    { idLoSay: id_LoSay }: DryerBatchRecord,
    check: { doAmThucTe: string; doAmTieuChuan?: number; items: SentItem[] },
  ) => request(fillUrl(Endpoints.DRYING_ADD_LOSAY, { id_LoSay }), 'post', { id_LoSay, ...check }),
  { staleCheck: { read: readRecord, compareBy: stateIn } },
);

/** Loads the pieces that have to dry again, despite its name; `updateLoSayLai` starts the drying. */
export const updateLoSay = reads('DRYER_DIAGRAM_UPDATE_GET_LOSAY', (id_LoSay: number) =>
  responseAs([enteredLine], request(fillUrl(Endpoints.DRYING_UPDATE_GET_LOSAY, { id_LoSay }))),
);

export const updateLoSayLai = transitions(
  'DRYER_DIAGRAM_UPDATE_LOSAY',
  ({ idLoSay: id_LoSay }: DryerBatchRecord, time: DryingTime) =>
    request(fillUrl(Endpoints.DRYING_UPDATE_LOSAY, { id_LoSay }), 'put', { id_LoSay, ...time }),
  { staleCheck: { read: readRecord, compareBy: stateIn } },
);

export const getExportLoSay = reads('DRYER_DIAGRAM_EXPORT_GET_LOSAY', (id_LoSay: number) =>
  responseAs([passedLine], request(fillUrl(Endpoints.DRYING_EXPORT_GET_LOSAY, { id_LoSay }))),
);

export const xuatSay = creates(
  'DRYER_DIAGRAM_EXPORT_ADD_LOSAY',
  (param: { id_LoSay: number; items: SentItem[] }) =>
    request(fillUrl(Endpoints.DRYING_EXPORT_XUATSAY, { id_LoSay: param.id_LoSay }), 'post', param),
);

interface MovedPiece {
  tenMau_SanPham: string;
  tenCo_SanPham: string | null;
  soLuongChuyen: number;
}

export const updateLocation = creates(
  'DRYER_UPDATE_LOCATION',
  (param: { id_LoSay: number; id_ViTriMoi: number; items: MovedPiece[] }) =>
    request(fillUrl(Endpoints.DRYING_UPDATE_LOCATION, { id_LoSay: param.id_LoSay }), 'put', param),
);

export const deleteMauCo = deletes('DRYER_DELETE_MAUCO', (id_LoSayChiTiet: number) =>
  request(fillUrl(Endpoints.DRYING_DELETE_MAUCO, { id_LoSayChiTiet }), 'delete'),
);

const SEND_NOTIFICATION = `${PREFIX}DRYER_SEND_NOTIFICATION`;
// Sent by a timer, whatever the user is doing at that time.
registerWorker({
  type: SEND_NOTIFICATION,
  mode: 'every',
  worker: quietWorker(
    passResponse(({ param }: { param: DryerNotifyRequest }) =>
      request(Endpoints.DRYING_SEND_NOTIFICATION, 'post', param),
    ),
  ),
});
export const sendNotification = (param: DryerNotifyRequest) => ({
  type: SEND_NOTIFICATION,
  payload: { param },
});

/** Check of a room at one of the day's hours; empty if there was none. */
export const getListReports = reads('DRYER_REPORT_LIST', (id_PhongSay: number, ngay: string, moc: number) =>
  askChecks({ id_PhongSay, ngay, moc }),
);

interface CheckOf {
  id_PhongSay: number;
  ngay: string;
  moc: number;
}
const askChecks = (of: CheckOf) =>
  responseAs([roomCheck], request(fillUrl(Endpoints.DRYING_REPORT_LIST, { ...of })));

const reportAt = (id_KiemTraPS: number) => fillUrl(Endpoints.DRYING_REPORT_UPDATE, { id_KiemTraPS });

/** Adds a check, unless a colleague has made it already, as there is only one for each hour. */
export const insertBaoCao = transitions(
  'DRYER_INSERT_BAOCAO',
  ({ of }: { of: CheckOf; checks: RoomCheck[] }, entered: Measured) =>
    request(Endpoints.DRYING_INSERT_BAOCAO, 'post', { ...of, ...entered }),
  {
    staleCheck: {
      read: ({ of }) => askChecks(of).then(({ data: checks }) => ({ of, checks })),
      compareBy: ({ checks }) => checks.map(({ id_KiemTraPS }) => id_KiemTraPS),
    },
  },
);

/** Corrects a check. All of its fields are sent, so colleagues' changes are merged in. */
export const updateReport = updates(
  'DRYER_UPDATE_REPORT',
  (of: CheckOf, id_KiemTraPS: number, entered: Measured, known: readonly Measured[]) =>
    request(
      reportAt(id_KiemTraPS),
      'put',
      askChecks(of).then(async ({ data: [newest] }) => ({
        id_KiemTraPS,
        ...(await resolveConflicts(
          entered,
          known,
          newest ? measuredOf(typedOf(newest, known[0])) : known[0],
          measuredTexts,
        )),
      })),
    ),
);

export const getListHistory = reads('DRYER_GET_HISTORY_CHECKROOM', (id_PhongSay: number, ngay: string) =>
  responseAs([pastCheck], request(fillUrl(Endpoints.DRYING_GET_LIST_HISTORY, { id_PhongSay, ngay }))),
);

export const getBaoCaoMocGio = reads('DRYER_BAOCAO_MOCTG', (ngay: string) =>
  responseAs({ items: [marksRow] }, request(fillUrl(Endpoints.DRYING_MOCTG_BAOCAO, { Ngay: ngay }))),
);

export const getBaoCaoThoiGian = reads('DRYER_BAOCAO_THOIGIAN', (nam: number, thang: string) =>
  responseAs(
    { items: [dayCell] },
    request(fillUrl(Endpoints.DRYING_THOIGIAN_BAOCAO, { Nam: nam, Thang: thang })),
  ),
);

export const getBaoCaoStock = reads('DRYER_BAOCAO_STOCK', (id_PhongSay: number) =>
  responseAs([stockRow], request(fillUrl(Endpoints.DRYING_STOCK_BAOCAO, { id_PhongSay }))),
);

const askTimes = (id_PhongSay: number) =>
  responseAs({ detail: [timeRow] }, request(fillUrl(Endpoints.DRYING_DUTGSAY_BAOCAO, { id_PhongSay })));
export const getDuThoiGianSay = reads('DRYER_BAOCAO_DUGIOSAY', askTimes);
/**
 * Finds the drying times of one batch, for its check. If the room is unknown, as in a notification, all rooms
 * of the branch are searched. The goods may have been moved to another place meanwhile.
 */
export const findBatch = readsInPlace(
  'DRYER_FIND_BATCH',
  async (id_LoSay: number, { id_PhongSay, maChiNhanh, id_ViTri }: Partial<Batch>) => {
    const rooms = id_PhongSay
      ? [{ id_PhongSay }]
      : (await askRooms()).data.filter(other => !maChiNhanh || other.maChiNhanh === maChiNhanh);
    const times = await Promise.all(rooms.map(other => askTimes(other.id_PhongSay)));
    const parts = times.flatMap(({ data }) => data.detail).filter(batch => batch.id_LoSay === id_LoSay);
    return { ...times[0], data: parts.find(part => part.id_ViTri === id_ViTri) ?? parts[0] };
  },
);

export const getBCTQ = reads('DRYER_BAOCAO_BCTQ', (id_PhongSay: number) =>
  responseAs(overview, request(fillUrl(Endpoints.DRYING_BCTQ_BAOCAO, { id_PhongSay }))),
);
