/*
 * Defines the paged lists about machines: reported errors, repairs, maintenances and spare parts.
 * Each joins a request for one page, made by `pageOf`, with the way to take the rows out of the
 * reply and the field that identifies a row.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';

import { maintenance, plannedLine } from './maintenance/types';
import { repair, repairRequest } from './repairs/types';
import { DeviceSlice } from './slice';
import { sparePart } from './types';

const pages = pagesOf(DeviceSlice);

/**
 * Takes the path and a sample row first, and the query and page at each call. For "suachua", a
 * query of { id_TaiSan: 12 } and page 2 send { id_TaiSan: 12, page: 2 }. The page comes after the
 * spread, so it wins over a `page` in the query.
 */
const pageOf =
  <Row, Query extends object>(path: string, row: Row) =>
  (query: Query, page: number) =>
    responseAs({ result: [row] }, request(Endpoints.DEVICE + path, 'get', { ...query, page }));

interface OfMachine {
  id_TaiSan: number;
}

export const getDeviceErrorHistory = pages('GET_DEVICE_ERROR_HISTORY', 'listErrorHistory', {
  ask: pageOf<typeof repairRequest, OfMachine>('suachua', repairRequest),
  rowsOf: ({ result }) => result,
  idOf: ({ id_YeuCau }) => id_YeuCau,
});
/**
 * Its query must also hold `trangThai`, which is sent next to the machine's id and the page.
 */
export const getListRepairHistory = pages('GET_LIST_REPAIR_HISTORY', 'repairHistory', {
  ask: pageOf<typeof repair, OfMachine & { trangThai: number }>('v2/sua-chua', repair),
  rowsOf: ({ result }) => result,
  idOf: ({ id_SuaChua }) => id_SuaChua,
});
export const getDeviceMantainHistory = pages('GET_DEVICE_MANTAIN_HISTORY', 'listMantainHistory', {
  ask: pageOf<typeof plannedLine, OfMachine>('mantain_history', plannedLine),
  rowsOf: ({ result }) => result,
  idOf: ({ id_LichBaoDuong_ChiTiet }) => id_LichBaoDuong_ChiTiet,
});
export const getListMantainVersionSecond = pages('GET_LIST_MANTAIN_VERSION_SECOND', 'listBaoDuongNew', {
  ask: pageOf<typeof maintenance, OfMachine>('v3/bao-duong', maintenance),
  rowsOf: ({ result }) => result,
  idOf: ({ id_BaoDuong_CT }) => id_BaoDuong_CT,
});
/** The catalogue of spare parts. */
export const getListPhuTungCreate = pages('GET_LIST_PHU_TUNG_CREATE', 'listPhuTung', {
  ask: pageOf<typeof sparePart, { search: string }>('listphutung', sparePart),
  rowsOf: ({ result }) => result,
  idOf: ({ kyHieu }) => kyHieu,
});
