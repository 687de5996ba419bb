import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { saidDone } from '@/services/saidDone';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { QALeaderSlice } from '../slice';
import { PREFIX } from '../types';
import { type Filled, resultForm } from './results';
import {
  type CheckKind,
  checkResults,
  endLine,
  hourMarks,
  monthRows,
  type NewCriterion,
  type OpenedCheck,
  savedCheck,
  sewnBy,
} from './types';

const QA_LEADER_MAIN = main('qa-leader/months');
const QA_LEADER_LIST_PB_BY_MH_DV = main('qa-leader/teams');
const QA_LEADER_SELECTED_MOCGIO = main('qa-leader/hours');
const QA_LEADER_CHECK_ENDLINE_V2 = main('qa-leader/end-line');
const QA_LEADER_KET_QUA_V3 = main('qa-leader/checks/results');
const QA_LEADER_UPDATE_KET_QUA_V3 = main('qa-leader/checks');
const QA_LEADER_DELETE_KET_QUA = main('qa-leader/checks/{id_KiemTra}');
const QA_LEADER_ADD_TIEU_CHI = main('qa-leader/criteria');

const { reads, adds, deletes } = requestsOf(PREFIX, QALeaderSlice);

export const get_Main = reads('QA_LEADER_MAIN', (idLoaiKiem: CheckKind) =>
  told(monthRows, request(QA_LEADER_MAIN, 'get', { idLoaiKiem })),
);

export const getDS_PhongBan_By_MaHang_DonViID = reads(
  'QA_LEADER_DS_PB_BY_MAHANG_DV',
  (maHang: string, donViID: number) =>
    told(sewnBy, request(QA_LEADER_LIST_PB_BY_MH_DV, 'get', { maHang, donViID })),
);

export const onCheck_MocGio_HienTai = reads('QA_LEADER_SELECTED_MOCGIO', () =>
  told(hourMarks, request(QA_LEADER_SELECTED_MOCGIO)),
);

export const onCheck_SL_Endline = reads(
  'QA_LEADER_CHECK_ENDLINE',
  (query: { phongBanID: number; id_MocGio: number | undefined; maHang: string }) =>
    told(endLine, request(QA_LEADER_CHECK_ENDLINE_V2, 'get', query)),
);

/** A check, or with the id 0 the criteria of one that is yet to be made. */
export const get_KetQuaKiemTra = reads(
  'QA_LEADER_KET_QUA',
  ({ idLoaiKiem, maHang, phongBanId: phongBanID, id_MocGio }: OpenedCheck, idKiemTra: number) =>
    told(
      checkResults,
      request(QA_LEADER_KET_QUA_V3, 'get', { idLoaiKiem, idKiemTra, maHang, phongBanID, id_MocGio }),
    ),
);

export const on_UpdateKetQua = adds('QA_LEADER_UPDATE_KQ', (check: OpenedCheck, filled: Filled) =>
  told(savedCheck, request(QA_LEADER_UPDATE_KET_QUA_V3, 'post', formBody(resultForm(check, filled)))),
);

export const onDeleteKetQua = deletes('QA_LEADER_DEL_KQ', (id_KiemTra: number) =>
  saidDone(request(fillUrl(QA_LEADER_DELETE_KET_QUA, { id_KiemTra }), 'delete')),
);

export const onAddTieuChi = adds('QA_LEADER_ADD_TIEU_CHI', (criterion: NewCriterion) =>
  request<void>(QA_LEADER_ADD_TIEU_CHI, 'post', criterion),
);
