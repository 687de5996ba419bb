/*
 * Defines the requests of the device reports, each with its path, its query and the shape of the
 * expected reply. Paged lists go through `pages`, which names the field of the slice that holds
 * them; the other reports go through `reads`, and screens pass the result to `useFetch`. Replies
 * are described with the values from `types.ts`, so a changed field has to be changed there.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { yearOf } from './months';
import { ReportDeviceSlice } from './slice';
import {
  assetKind,
  branch,
  type BranchChoice,
  type BranchMachines,
  branchMachines,
  branchMoves,
  branchRepairs,
  capacity,
  type Days,
  demand,
  machineUse,
  maintained,
  partCosts,
  placedMachine,
  type PlaceMachines,
  placeMachines,
  type PlannedMaintenance,
  plannedMaintenance,
  plannedUse,
  type RequestedRepair,
  requestedRepair,
  usedMachine,
  type Warehouse,
} from './types';

/**
 * Both helpers are bound to the same slice, so the requests below needn't name it.
 */
const { reads } = requestsOf('app/features/device/report/', ReportDeviceSlice);
const pages = pagesOf(ReportDeviceSlice);

/** All parameters of a report are sent in its query, even those that are also part of the path. */
const report = <Reply>(path: string, reply: Reply, query: object = {}) =>
  responseAs(reply, request(fillUrl(Endpoints.DEVICE + path, query as Record<string, string>), 'get', query));

/** Each page also contains the branches to choose from. */
const pageOf =
  <Row, Query extends object>(path: string, row: Row) =>
  (query: Query, page: number) =>
    responseAs(
      { result: [row], listChiNhanh: [branch] },
      request(Endpoints.DEVICE + path, 'get', { ...query, page }),
    );

/**
 * The second argument is the field of the state from which the calendar screen reads its list.
 */
export const getListMantainCalendar = pages('GET_LIST_MANTAIN_CALENDAR', 'mantainCalendar', {
  ask: pageOf<PlannedMaintenance, { maCN: string; thang: string; nam: number }>(
    'lichbaoduong',
    plannedMaintenance,
  ),
  rowsOf: ({ result }) => result,
  // The branches come with the rows but aren't rows themselves, so they are kept beside the list
  // for the branch field.
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});
export const getListYeuCauSuaChua = pages('GET_LIST_YEU_CAU_SUA_CHUA', 'listYeuCauSuaChua', {
  ask: pageOf<RequestedRepair, { maCN: string; ngay: string }>('yeucau_suachua', requestedRepair),
  rowsOf: ({ result }) => result,
  keeps: ({ listChiNhanh }) => ({ listChiNhanh }),
});

/**
 * First of three levels: all branches, then the places of one branch, then the machines at one
 * place. Each level needs the ids of those above it in its path.
 */
export const getListReportTongHopViTri = reads('GET_LIST_REPORT_TONG_HOP_VI_TRI', () =>
  report('tonghop_vitri', { result: [branchMachines] }),
);
export const getListReportLocation = reads('GET_LIST_REPORT_LOCATION', (of: BranchMachines) =>
  report('tonghop_vitri/{maChiNhanh}', { result: [placeMachines] }, of),
);
/**
 * Takes both objects because `{maChiNhanh}` and `{id_ViTri}` must be filled in: branch 01 and
 * place 41 give `tonghop_vitri/01/41`.
 */
export const getListReportDevice = reads('GET_LIST_REPORT_DEVICE', (at: PlaceMachines & BranchMachines) =>
  report('tonghop_vitri/{maChiNhanh}/{id_ViTri}', { result: [placedMachine] }, at),
);

/**
 * The reply also lists the branches, so the screen needs no separate request for its filter.
 */
export const getListReportDeviceUsed = reads(
  'GET_LIST_REPORT_DEVICE_USED',
  (query: Days & { maCN: string }) =>
    report('device_used', { result: [plannedUse], listChiNhanh: [branch] }, query),
);

/**
 * What both detail queries share; `id_NhomTaiSan` ends up in the path.
 */
interface OfGroup extends BranchChoice {
  id_NhomTaiSan: number;
}
/** Machines of a group: `loai` 0 returns all, 1 only those on the sewing lines. */
export type UseQuery = OfGroup & { loai: 0 | 1 };
/**
 * Demand depends on a period, whereas `UseQuery` has `loai` instead of days.
 */
export type DemandQuery = OfGroup & Days;

export const getListDeviceUsedDetail = reads('GET_LIST_DEVICE_USED_DETAIL', (query: UseQuery) =>
  report('device_used/{id_NhomTaiSan}', { result: [usedMachine] }, query),
);
export const getListDeviceDemandDetail = reads('GET_LIST_DEVICE_DEMAND_DETAIL', (query: DemandQuery) =>
  report('device_demand/{id_NhomTaiSan}', { result: [demand] }, query),
);

/**
 * `yearOf` is used here to describe a reply, not to hold data: it gives `thang1` to `thang12`,
 * each a list of `maintained` entries.
 */
export const getListReportNeedMantain = reads('GET_LIST_RERPORT_NEED_MANTAIN', (nam: number) =>
  report('report/baoduong', { result: yearOf(() => [maintained]) }, { nam }),
);
export const getListReportSparePartsCost = reads('GET_LIST_RERPORT_SPARE_PARTS_COST', (nam: number) =>
  report('report/cppt', { result: yearOf(() => [partCosts]) }, { nam }),
);
export const getListReportTotalFix = reads('GET_LIST_RERPORT_TOTAL_FIX', (days: Days) =>
  report('report/suachua', { result: [branchRepairs] }, days),
);
export const getListReportTransfer = reads('GET_LIST_RERPORT_TRANSFER', (days: Days) =>
  report('report/luanchuyen', { result: [branchMoves] }, days),
);

/** `id_LoaiTaiSan` 0 returns machines of all kinds. */
export const getListBaoCaoSuDungMMTB = reads('GET_LIST_BAO_CAO_SU_DUNG_MMTB', (id_LoaiTaiSan: number) =>
  report('bao-cao-su-dung-mmtb', { result: [machineUse], listLoaiTaiSan: [assetKind] }, { id_LoaiTaiSan }),
);

/**
 * `loaiKho` and `nam` are plain numbers here, so the compiler doesn't limit them to the ids in
 * `warehouseKinds`.
 */
interface CapacityQuery extends Warehouse {
  nam: number;
  loaiKho: number;
  maChiNhanh: string;
}
/**
 * The reply is `capacity` itself, not wrapped in `result` as in the other reports.
 */
export const getListBaoCaoSuDungKhoNPL = reads('GET_LIST_BAO_CAO_SU_DUNG_KHO_NPL', (query: CapacityQuery) =>
  report('bao-cao-su-dung-kho', capacity, query),
);
