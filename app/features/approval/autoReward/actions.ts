import type { Reply } from '@/components/documents/replyNotice';
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { AutoRewardSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AutoRewardSagas);

export const { khenThuongTuDongReceivedDataSuccess } = AutoRewardSlice.actions;

export const getListKhenThuongTuDong = action(
  'GET_LIST_KHEN_THUONG_TU_DONG',
  (param: T.KhenThuongFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getKhenThuongTuDongDetail = action(
  'GET_KHEN_THUONG_TU_DONG_DETAIL',
  (
    param: T.RunId,
    onSuccess?: (entries: Pick<T.OpenRun, 'listCaNhan' | 'listPhongBan' | 'listDonVi'>) => void,
  ) => ({ param, onSuccess }),
);

const send = <P>(name: string) =>
  action(name, (param: P, onSuccess: (reply: Reply) => void) => ({ param, onSuccess }));

export const putPheDuyetKhenThuongTuDong = send<T.OpenRun>('PUT_PHE_DUYET_KHEN_THUONG_TU_DONG');
export const putHuyDuyetKhenThuongTuDong = send<T.OpenRun>('PUT_HUY_DUYET_KHEN_THUONG_TU_DONG');

const lookUp = (name: string) => action(name, (param: T.RunId) => ({ param }));
export const getDataCreateAddCaNhan = lookUp('GET_DATA_CREATE_ADD_CA_NHAN');
export const getDataCreateAddPhongBan = lookUp('GET_DATA_CREATE_ADD_PHONG_BAN');
export const getDataCreateAddDonVi = lookUp('GET_DATA_CREATE_ADD_DON_VI');

export const postDataCreateAddCaNhan = send<T.NewEntry>('POST_DATA_CREATE_ADD_CA_NHAN');
export const postDataCreateAddPhongBan = send<T.NewEntry>('POST_DATA_CREATE_ADD_PHONG_BAN');
export const postDataCreateAddDonVi = send<T.NewEntry>('POST_DATA_CREATE_ADD_DON_VI');
