import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import type { NewCriterion } from './checks/types';
import { lineChecks } from './lineChecks';
import { QALeaderSlice } from './slice';
import { PREFIX } from './types';

const { updateQALeaderState } = QALeaderSlice.actions;

export const {
  get_KetQuaKiemTra,
  get_ListKiemTraByDonViID,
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
  heldChecks: ({ QALeaderReducer }) => QALeaderReducer.data,
  holdChecks: data => updateQALeaderState({ data }),
  holdUnits: (lst_dv_pb, maHang_QALeader) => updateQALeaderState({ lst_dv_pb, maHang_QALeader }),
  results: Endpoints.QA_LEADER_KET_QUA_V3,
  save: Endpoints.QA_LEADER_UPDATE_KET_QUA_V3,
  alsoSaved: ({ isVPCT = false }) => [['isVPCT', isVPCT]],
});

export const onAddTieuChi = requestsOf(PREFIX, QALeaderSlice).adds(
  'QA_LEADER_ADD_TIEU_CHI',
  (criterion: NewCriterion) => request<void>(Endpoints.QA_LEADER_ADD_TIEU_CHI, 'post', criterion),
);
