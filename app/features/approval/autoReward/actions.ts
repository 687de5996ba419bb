import type { Reply } from '@/components/documents/replyNotice';

import { AutoRewardSlice } from './slice';
import * as T from './types';

export const { khenThuongTuDongReceivedDataSuccess } = AutoRewardSlice.actions;

export const getListKhenThuongTuDong = (param: T.KhenThuongFilter, loadMore: boolean) => ({
  type: T.GET_LIST_KHEN_THUONG_TU_DONG,
  payload: { param, loadMore },
});

export const getKhenThuongTuDongDetail = (
  param: T.RunId,
  onSuccess?: (entries: Pick<T.OpenRun, 'listCaNhan' | 'listPhongBan' | 'listDonVi'>) => void,
) => ({
  type: T.GET_KHEN_THUONG_TU_DONG_DETAIL,
  payload: { param, onSuccess },
});

const send =
  <P>(type: string) =>
  (param: P, onSuccess: (reply: Reply) => void) => ({ type, payload: { param, onSuccess } });

export const putPheDuyetKhenThuongTuDong = send<T.OpenRun>(T.PUT_PHE_DUYET_KHEN_THUONG_TU_DONG);
export const putHuyDuyetKhenThuongTuDong = send<T.OpenRun>(T.PUT_HUY_DUYET_KHEN_THUONG_TU_DONG);

const lookUp = (type: string) => (param: T.RunId) => ({ type, payload: { param } });
export const getDataCreateAddCaNhan = lookUp(T.GET_DATA_CREATE_ADD_CA_NHAN);
export const getDataCreateAddPhongBan = lookUp(T.GET_DATA_CREATE_ADD_PHONG_BAN);
export const getDataCreateAddDonVi = lookUp(T.GET_DATA_CREATE_ADD_DON_VI);

export const postDataCreateAddCaNhan = send<T.NewEntry>(T.POST_DATA_CREATE_ADD_CA_NHAN);
export const postDataCreateAddPhongBan = send<T.NewEntry>(T.POST_DATA_CREATE_ADD_PHONG_BAN);
export const postDataCreateAddDonVi = send<T.NewEntry>(T.POST_DATA_CREATE_ADD_DON_VI);
