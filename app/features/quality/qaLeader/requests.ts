/*
 * Defines the server calls of the QA leader area. Most come from `lineChecks`, which is given this
 * area's names, slice and endpoints; a paged list and the creation of a criterion are bound to the
 * slice as well. The last two are plain calls without a store action, which the sagas run and
 * whose replies they pass on.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import type { NewCriterion } from './checks/types';
import { checksPage, lineChecks } from './lineChecks';
import { QALeaderSlice } from './slice';
import { causeSolution, notifiedDepartment, type NotifiedQuery, PREFIX } from './types';

const { updateQALeaderState } = QALeaderSlice.actions;

export const {
  get_KetQuaKiemTra,
  get_Main,
  getDS_ChiNhanh_PB,
  getDS_NhanSu_ToMay,
  getDS_PhongBan_By_MaHang_DonViID,
  getDS_TieuChi_New,
  getReport_Excel,
  on_UpdateKetQua,
  onCheck_MocGio_HienTai,
  onCheck_SL_Endline,
  onDeleteKetQua,
  onGetReportDonVi,
  onGetReportPhongBan,
} = lineChecks({
  name: 'QALeader',
  prefix: PREFIX,
  stem: 'QA_LEADER',
  slice: QALeaderSlice,
  // One action writes both fields, so the units and the items change together.
  holdUnits: (lst_dv_pb, maHang_QALeader) => updateQALeaderState({ lst_dv_pb, maHang_QALeader }),
  results: Endpoints.QA_LEADER_KET_QUA_V3,
  save: Endpoints.QA_LEADER_UPDATE_KET_QUA_V3,
  // A missing flag becomes false instead of undefined.
  alsoSaved: ({ isVPCT = false }) => [['isVPCT', isVPCT]],
});

export const get_ListKiemTraByDonViID = pagesOf(QALeaderSlice)('QA_LEADER_LIST_KIEMTRA', 'data', checksPage);

/**
 * The reply carries no data that is used, hence `void`.
 */
export const onAddTieuChi = requestsOf(PREFIX, QALeaderSlice).creates(
  'QA_LEADER_ADD_TIEU_CHI',
  (criterion: NewCriterion) => request<void>(Endpoints.QA_LEADER_ADD_TIEU_CHI, 'post', criterion),
);

export const askCauses = () => resultsAs([causeSolution], request(Endpoints.QA_LEADER_NGUYEN_NHAN_GIAI_PHAP));

export const askNotified = (data: NotifiedQuery) =>
  resultsAs([notifiedDepartment], request(Endpoints.QA_LEADER_BPXL_NOTIFY_V2, 'get', data));
