import type { AxiosError, AxiosResponse } from 'axios';

import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { isPermanentError, type NormalizedError, normalizeError } from '@/services/normalizeError';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { codeOf, typedOf } from './rules';
import { CottonDiagramSlice } from './slice';
import {
  binDetail,
  bins,
  board,
  exportDetail,
  exportsOfDay,
  receiptDetail,
  receipts,
  type RollEntry,
  rollInStock,
  type ScannedRoll,
  scannedRoll,
  stockRoll,
  type TypedRoll,
} from './types';

type Verdict = AxiosResponse<{ refusal?: NormalizedError }>;

const { reads, creates, deletes, updates, transitions } = requestsOf(
  'app/features/smartInventory/CottonRoom/',
  CottonDiagramSlice,
);

/** Receipts of a day; `ngay` has the format "DD/MM/YYYY". */
export const listCottonDate = reads('COTTON_GET_LIST_COTTON', (ngay: string) =>
  responseAs(receipts, request(fillUrl(Endpoints.COTTON_LIST_COTTON_DATE, { ngay }))),
);

const askReceipt = (id: number) =>
  responseAs(receiptDetail, request(fillUrl(Endpoints.COTTON_DETAIL_PHIEUNHAPKHO, { id })));
export const getDetailPhieuNhapKho = reads('COTTON_GET_DETAIL_CAYVAI', askReceipt);

export const addCayBong = creates('COTTON_INSERT_CAYBONG', (roll: RollEntry) =>
  request<void>(fillUrl(Endpoints.COTTON_INSERT_CAYBONG_KHO, { id: roll.id }), 'post', roll),
);

/** Updates a roll. All of its fields are sent, so colleagues' changes are merged in. */
export const updateCayBong = updates(
  'COTTON_UPDATE_CAYBONG',
  ({ id, maBoPhan, ...entered }: RollEntry, id_nhap_caybong: number, known: readonly TypedRoll[]) => {
    const newest = askReceipt(id).then(async ({ data }) => {
      const stored = data.rolls.find(roll => roll.id === id_nhap_caybong);
      const roll = await resolveConflicts(entered, known, stored ? typedOf(stored) : known[0], {
        id_LoaiVatTu: () => `Vật tư: ${stored?.tenLoaiVatTu}`,
        qrcode: 'Mã QR',
        tenMau_VatTu: 'Tên cây bông',
        soLuong: 'Số lượng',
        kichThuoc: 'Kích thước',
      });
      return { id, id_nhap_caybong, maBoPhan, ...roll };
    });
    return request<void>(
      fillUrl(Endpoints.COTTON_UPDATE_CAYBONG_KHO, { id, id_nhap_caybong }),
      'put',
      newest,
    );
  },
);

export const removeImport = deletes('COTTON_REMOVE_ITEM_NHAP', (id: number, id_nhap_caybong: number) =>
  request<void>(fillUrl(Endpoints.COTTON_REMOVE_IMPORT, { id, id_nhap_caybong }), 'delete'),
);

/** All rolls in stock. */
export const getDetailStock = reads('COTTON_GET_LIST_STOCK', () =>
  responseAs([stockRoll], request(fillUrl(Endpoints.COTTON_LIST_CAYBONG, { check: 'false' }))),
);

/** Roll in stock, by the ID of its warehouse record. */
export const getDetailCayBongKho = reads('COTTON_DETAIL_CAYBONG_KHO', (id: number) =>
  responseAs(rollInStock, request(fillUrl(Endpoints.COTTON_DETAIL_CAYBONG_KHO, { id }))),
);

/**
 * Checks whether a label can be used for a roll. If the back end rejects it, that counts as a response; other
 * errors are thrown, as they say nothing about the label.
 */
export const checkQRCode = reads('COTTON_CHECK_QR_CODE', (qrcode: string) =>
  request(fillUrl(Endpoints.COTTON_CHECK_QRCODE, { qrcode })).then(
    (reply): Verdict => ({ ...reply, data: {} }),
    (failure: AxiosError): Verdict => {
      if (!isPermanentError(failure)) throw failure;
      return { ...failure.response!, data: { refusal: normalizeError(failure) } };
    },
  ),
);

const askRoll = (qrcode: string) =>
  responseAs(
    { result: maybe<ScannedRoll>(scannedRoll) },
    request(fillUrl(Endpoints.COTTON_SCAN_QRCODE, { qrcode })),
  );
/** Finds the roll with this label. */
export const scanQRCode = reads('COTTON_SCAN_QRCODE', askRoll);
/** Reloads rolls that were scanned before. */
export const getRollsAgain = reads('COTTON_SCAN_AGAIN', (rolls: readonly ScannedRoll[]) =>
  Promise.all(rolls.map(roll => askRoll(codeOf(roll)))).then(replies => ({
    ...replies[0],
    data: replies.flatMap(({ data }) => data.result ?? []),
  })),
);

export const getListViTri = reads('COTTON_LIST_VITRI', () =>
  responseAs(bins, request(Endpoints.COTTON_GET_LIST_VITRI)),
);

/** Puts rolls into a bin. If one of them has been issued meanwhile, none is moved. */
export const addViTriCayBong = transitions(
  'COTTON_ADD_VITRI_BONG',
  (placed: { id_ViTriKho: number; rolls: number[] }) =>
    request<void>(Endpoints.COTTON_ADD_VITRI_BONG, 'put', placed),
  { staleCheck: 'scanned' },
);

export const getTrucQuanBong = reads('COTTON_TRUCQUAN_KHOBONG', () =>
  responseAs(board, request(Endpoints.COTTON_GET_TRUCQUAN_BONG)),
);

export const getDetailTrucQuanBong = reads('COTTON_TRUCQUAN_KHOBONG_DETAIL', (id_ViTriKho: number) =>
  responseAs(binDetail, request(fillUrl(Endpoints.COTTON_GET_DETAIL_TRUCQUAN_BONG, { id_ViTriKho }))),
);

/** Export bills of a day; `ngay` has the format "DD/MM/YYYY". */
export const listExport = reads('COTTON_GET_LIST_EXPORT', (ngay: string) =>
  responseAs(exportsOfDay, request(fillUrl(Endpoints.COTTON_GET_LIST_EXPORT, { ngay }))),
);

export const listDetailExport = reads('COTTON_GET_LIST_DETAIL_EXPORT', (id: number) =>
  responseAs(exportDetail, request(fillUrl(Endpoints.COTTON_GET_DETAIL_EXPORT, { id }))),
);

/** Puts rolls on an export bill. The back end rejects all of them if one has been issued already. */
export const insertExport = transitions(
  'COTTON_INSERT_ITEM_XUAT',
  (issued: { id_XuatKho_ThanhPham: number; rolls: number[] }) =>
    request<void>(Endpoints.COTTON_INSERT_XUAT, 'post', issued),
  { staleCheck: 'scanned' },
);

export const removeExport = deletes(
  'COTTON_REMOVE_ITEM_XUAT',
  (id_XuatKho_ThanhPham: number, id_NhapKho_CayBong: number) =>
    request<void>(
      fillUrl(Endpoints.COTTON_REMOVE_EXPORT, { id_XuatKho_ThanhPham, id_NhapKho_CayBong }),
      'delete',
    ),
);
