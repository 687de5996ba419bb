import { Endpoints } from '@/config/endpoints';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { QALeaderSlice } from '../slice';
import { PREFIX } from '../types';
import { fixForm } from './fix';
import {
  fixDetail,
  fixes,
  type FixRow,
  type InspectedItem,
  type MonthItem,
  type OpenedFix,
  type TeamPeriod,
} from './types';

const { reads, updates } = requestsOf(PREFIX, QALeaderSlice);

/** A list of fixes, found by what `Query` says. */
const listed = <Query extends object>(name: string, url: string) =>
  reads(name, (query: Query) => responseAs(fixes, request(url, 'get', query)));

/** Fixes of the signed-in user. */
const own = (name: string, url: string) => reads(name, () => responseAs(fixes, request(url)));

export const onGetListSuaLoi_By_MaNS = own('QA_LEADER_LIST_SUA_LOI', Endpoints.QA_LEADER_LIST_SUA_LOI);
export const onGetListSuaLoi_By_MaNS_InEndLine = own(
  'QA_LEADER_LIST_SUA_LOI_IEL',
  Endpoints.QA_LEADER_LIST_SUA_LOI_IEL,
);
export const onGetListSuaLoi_By_IdKiemTra = listed<{ id_KiemTra: number }>(
  'QA_LEADER_LIST_SUA_LOI_ID_KIEM_TRA',
  Endpoints.QA_LEADER_LIST_SUA_LOI_ID_KIEM_TRA,
);
export const onGetListSuaLoi_By_GroupMain = listed<MonthItem>(
  'QA_LEADER_LIST_SUA_LOI_GROUP',
  Endpoints.QA_LEADER_LIST_SUA_LOI_GROUP,
);
export const onGetListSuaLoi_By_GroupPB_Date = listed<TeamPeriod>(
  'QA_LEADER_LIST_SUA_LOI_PD_DATE',
  Endpoints.QA_LEADER_LIST_SUA_LOI_GROUP_PB_DATE,
);
export const onGetListSuaLoi_By_GroupPB_Date_IEL = listed<TeamPeriod>(
  'QA_LEADER_LIST_SUA_LOI_PD_DATE_IEL',
  Endpoints.QA_LEADER_LIST_SUA_LOI_GROUP_PB_DATE_IEL,
);
export const onGetList_sua_loi_danchuyen_nguoikiem_type_pb_InEndLine = listed<InspectedItem>(
  'QA_LEADER_LIST_SUA_LOI_PB_DC_TYPE_NK_IEL',
  Endpoints.QA_LEADER_LIST_SUA_LOI_DC_PB_NK_TYPE_IEL,
);

export const onGetDetail_SuaLoi = reads(
  'QA_LEADER_DETAIL_SUA_LOI',
  ({ id_XuLy, id_KiemTra_ChiTiet, id_GiaiPhap, maNS }: OpenedFix, isInEndLine: boolean) => {
    const query = { id_XuLy, id_KiemTra_ChiTiet, id_GiaiPhap, maNS };
    return responseAs(
      fixDetail,
      isInEndLine
        ? request(Endpoints.QA_LEADER_SUA_LOI_CHI_TIET_IEL, 'get', { ...query, isInEndLine })
        : request(Endpoints.QA_LEADER_SUA_LOI_CHI_TIET, 'get', query),
    );
  },
);

export const on_UpdateKetQua_Detail_KhacPhuc = updates(
  'QA_LEADER_UPDATE_DETAIL_SUA_LOI',
  (fix: OpenedFix, row: FixRow, isInEndLine: boolean) =>
    request<void>(
      Endpoints.QA_LEADER_UPDATE_KET_QUA_KHAC_PHUC_LOI_CHINH,
      'post',
      formBody(fixForm(fix, row, isInEndLine)),
    ),
);
