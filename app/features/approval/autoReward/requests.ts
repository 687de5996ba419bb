import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { refuseUnseen } from '@/services/withStep';
import { AppStore } from '@/store/AppStore';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { PREFIX } from '../types';
import { decidedAbout } from './runs';
import { AutoRewardSlice } from './slice';
import {
  choice,
  type KhenThuongFilter,
  type KhenThuongTuDongItem,
  type NewEntry,
  type OpenRun,
  type RewardEntry,
  type RunId,
  runItem,
} from './types';

const { reads, adds, steps } = requestsOf(PREFIX, AutoRewardSlice);
const pages = pagesOf(AutoRewardSlice);

export const getListKhenThuongTuDong = pages('GET_LIST_KHEN_THUONG_TU_DONG', 'listKhenThuong', {
  ask: (query: KhenThuongFilter, page) =>
    told({ result: [runItem] }, request(`${Endpoints.KHEN_THUONG}danh-sach`, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
  idOf: run => run.id_Kttd,
});

const entries = [{} as RewardEntry];

/** Run and entries stay as they came, since all of them go back with a decision. */
export const askRun = (query: RunId) =>
  told(
    {
      result: maybe({} as KhenThuongTuDongItem),
      listCaNhan: entries,
      listPhongBan: entries,
      listDonVi: entries,
    },
    request(fillUrl(`${Endpoints.KHEN_THUONG}danh-sach/{id}`, { id: query.id_Kttd }), 'get', query),
  );

/** All of a run goes back, which would undo what others have stored since it was read. */
async function ifUnchanged(run: OpenRun) {
  const { asRead } = AppStore.getState().KhenThuong_TuDong_Reducer;
  const { result, ...lists } = (await askRun({ id_Kttd: run.id_Kttd })).data;
  const trangThai = result?.trangThai ?? 0;
  refuseUnseen(asRead !== undefined && decidedAbout({ trangThai, ...lists }) !== decidedAbout(asRead));
  return run;
}
const put = (name: string, path: string) =>
  steps(name, (run: OpenRun) => request<Answer>(Endpoints.KHEN_THUONG + path, 'put', ifUnchanged(run)));
export const putPheDuyetKhenThuongTuDong = put('PUT_PHE_DUYET_KHEN_THUONG_TU_DONG', 'phe-duyet-khen-thuong');
export const putHuyDuyetKhenThuongTuDong = put('PUT_HUY_DUYET_KHEN_THUONG_TU_DONG', 'huy-duyet-khen-thuong');

/** Whom a run can still take, each with the wider lists to choose from first. */
const lookUp = (name: string, path: string) =>
  reads(name, (query: RunId) =>
    told(
      { result: [choice], listPhongBan: [choice], listDonVi: [choice] },
      request(Endpoints.KHEN_THUONG + path, 'get', query),
    ),
  );
export const getDataCreateAddCaNhan = lookUp('GET_DATA_CREATE_ADD_CA_NHAN', 'danh-sach-ca-nhan');
export const getDataCreateAddPhongBan = lookUp('GET_DATA_CREATE_ADD_PHONG_BAN', 'danh-sach-phong-ban');
export const getDataCreateAddDonVi = lookUp('GET_DATA_CREATE_ADD_DON_VI', 'danh-sach-don-vi');

const post = (name: string, path: string) =>
  adds(name, (entry: NewEntry) => request<Answer>(Endpoints.KHEN_THUONG + path, 'post', entry));
export const postDataCreateAddCaNhan = post('POST_DATA_CREATE_ADD_CA_NHAN', 'them-ca-nhan-khen-thuong');
export const postDataCreateAddPhongBan = post('POST_DATA_CREATE_ADD_PHONG_BAN', 'them-phong-ban-khen-thuong');
export const postDataCreateAddDonVi = post('POST_DATA_CREATE_ADD_DON_VI', 'them-don-vi-khen-thuong');
