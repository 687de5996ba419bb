import type { AxiosError, AxiosResponse } from 'axios';

import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { isRefusal, type NormalizedError, normalizeError } from '@/services/normalizeError';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { CottonDiagramSlice } from './slice';
import {
  binDetail,
  bins,
  board,
  cottonRoll,
  exportDetail,
  exportsOfDay,
  PREFIX,
  receiptDetail,
  receipts,
  type RollEntry,
  type ScannedRoll,
} from './types';

const COTTON = main('kho-bong/');
const RECEIPTS = `${COTTON}phieu-nhap`;
const RECEIPT = `${RECEIPTS}/{id}`;
const RECEIPT_ROLLS = `${RECEIPT}/cay-bong`;
const RECEIPT_ROLL = `${RECEIPT_ROLLS}/{id_nhap_caybong}`;
const ROLLS = `${COTTON}cay-bong`;
const BINS = `${COTTON}vi-tri`;
const BOARD = `${COTTON}truc-quan`;
const EXPORTS = `${COTTON}phieu-xuat`;
const EXPORT_ROLLS = `${EXPORTS}/{id_XuatKho_ThanhPham}/cay-bong`;

type Verdict = AxiosResponse<{ refusal?: NormalizedError }>;

const { reads, adds, deletes, sets } = requestsOf(PREFIX, CottonDiagramSlice);

/** The receipts of a day, written DD/MM/YYYY. */
export const listCottonDate = reads('COTTON_GET_LIST_COTTON', (ngay: string) =>
  told(receipts, request(RECEIPTS, 'get', { ngay })),
);

export const getDetailPhieuNhapKho = reads('COTTON_GET_DETAIL_CAYVAI', (id: number) =>
  told(receiptDetail, request(fillUrl(RECEIPT, { id }))),
);

export const addCayBong = adds('COTTON_INSERT_CAYBONG', (roll: RollEntry) =>
  request<void>(fillUrl(RECEIPT_ROLLS, { id: roll.id }), 'post', roll),
);

export const updateCayBong = sets('COTTON_UPDATE_CAYBONG', (roll: RollEntry & { id_nhap_caybong: number }) =>
  request<void>(fillUrl(RECEIPT_ROLL, { id: roll.id, id_nhap_caybong: roll.id_nhap_caybong }), 'put', roll),
);

export const removeImport = deletes('COTTON_REMOVE_ITEM_NHAP', (id: number, id_nhap_caybong: number) =>
  request<void>(fillUrl(RECEIPT_ROLL, { id, id_nhap_caybong }), 'delete'),
);

/** All rolls in stock. */
export const getDetailStock = reads('COTTON_GET_LIST_STOCK', () =>
  told([cottonRoll], request(ROLLS, 'get', { check: false })),
);

/** A roll in stock, by its record in the warehouse. */
export const getDetailCayBongKho = reads('COTTON_DETAIL_CAYBONG_KHO', (id: number) =>
  told(cottonRoll, request(fillUrl(`${ROLLS}/{id}`, { id }))),
);

/** Why a label can't be stuck on a roll, where the back end says so. A check that failed says nothing about it. */
export const checkQRCode = reads('COTTON_CHECK_QR_CODE', (qrcode: string) =>
  request(fillUrl(`${COTTON}kiem-tra-qr/{qrcode}`, { qrcode })).then(
    (reply): Verdict => ({ ...reply, data: {} }),
    (failure: AxiosError): Verdict => {
      if (!isRefusal(failure)) throw failure;
      return { ...failure.response!, data: { refusal: normalizeError(failure) } };
    },
  ),
);

/** The roll with this label. */
export const scanQRCode = reads('COTTON_SCAN_QRCODE', (qrcode: string) =>
  told({ result: maybe<ScannedRoll>(cottonRoll) }, request(fillUrl(`${COTTON}quet-qr/{qrcode}`, { qrcode }))),
);

export const getListViTri = reads('COTTON_LIST_VITRI', () => told(bins, request(BINS)));

export const addViTriCayBong = sets(
  'COTTON_ADD_VITRI_BONG',
  (placed: { id_ViTriKho: number; rolls: number[] }) => request<void>(BINS, 'put', placed),
);

export const getTrucQuanBong = reads('COTTON_TRUCQUAN_KHOBONG', () => told(board, request(BOARD)));

export const getDetailTrucQuanBong = reads('COTTON_TRUCQUAN_KHOBONG_DETAIL', (id_ViTriKho: number) =>
  told(binDetail, request(fillUrl(`${BOARD}/{id_ViTriKho}`, { id_ViTriKho }))),
);

/** The export bills of a day, written DD/MM/YYYY. */
export const listExport = reads('COTTON_GET_LIST_EXPORT', (ngay: string) =>
  told(exportsOfDay, request(EXPORTS, 'get', { ngay })),
);

export const listDetailExport = reads('COTTON_GET_LIST_DETAIL_EXPORT', (id: number) =>
  told(exportDetail, request(fillUrl(`${EXPORTS}/{id}`, { id }))),
);

export const insertExport = adds(
  'COTTON_INSERT_ITEM_XUAT',
  (issued: { id_XuatKho_ThanhPham: number; rolls: number[] }) =>
    request<void>(
      fillUrl(EXPORT_ROLLS, { id_XuatKho_ThanhPham: issued.id_XuatKho_ThanhPham }),
      'post',
      issued,
    ),
);

export const removeExport = deletes(
  'COTTON_REMOVE_ITEM_XUAT',
  (id_XuatKho_ThanhPham: number, id_NhapKho_CayBong: number) =>
    request<void>(
      fillUrl(`${EXPORT_ROLLS}/{id_NhapKho_CayBong}`, { id_XuatKho_ThanhPham, id_NhapKho_CayBong }),
      'delete',
    ),
);
