import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { APPROVED, decidedUpon, withTicksSince } from './runs';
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

const { reads, creates, updates, transitions } = requestsOf(PREFIX, AutoRewardSlice);
const pages = pagesOf(AutoRewardSlice);

export const getListKhenThuongTuDong = pages('GET_LIST_KHEN_THUONG_TU_DONG', 'listKhenThuong', {
  ask: (query: KhenThuongFilter, page) =>
    responseAs(
      { result: [runItem] },
      request(`${Endpoints.KHEN_THUONG}danh-sach`, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: run => run.id_Kttd,
});

const entries = [{} as RewardEntry];

/** Run and entries keep all their fields, as a decision sends everything back. */
const askRun = (query: RunId) =>
  responseAs(
    {
      result: maybe({} as KhenThuongTuDongItem),
      listCaNhan: entries,
      listPhongBan: entries,
      listDonVi: entries,
    },
    request(fillUrl(`${Endpoints.KHEN_THUONG}danh-sach/{id}`, { id: query.id_Kttd }), 'get', query),
  );

export const readRun = async (query: RunId): Promise<OpenRun | undefined> => {
  const { result, listCaNhan, listPhongBan, listDonVi } = (await askRun(query)).data;
  return result && { ...query, ...result, listCaNhan, listPhongBan, listDonVi };
};

const put = (path: string, run: OpenRun) => request<ServerMessage>(Endpoints.KHEN_THUONG + path, 'put', run);
/** Before a decision the run is reloaded: nothing is sent if it has changed. */
const options = {
  staleCheck: { read: ({ id_Kttd }: OpenRun) => readRun({ id_Kttd }), compareBy: decidedUpon },
};
export const putPheDuyetKhenThuongTuDong = transitions(
  'PUT_PHE_DUYET_KHEN_THUONG_TU_DONG',
  (run: OpenRun, ticked: OpenRun) =>
    put('phe-duyet-khen-thuong', { ...withTicksSince(run, run, ticked), trangThai: APPROVED }),
  options,
);
export const putHuyDuyetKhenThuongTuDong = transitions(
  'PUT_HUY_DUYET_KHEN_THUONG_TU_DONG',
  (run: OpenRun, ticked: OpenRun) => put('huy-duyet-khen-thuong', withTicksSince(run, run, ticked)),
  options,
);

/** An entry is corrected by an approval that leaves the run's state as it is. */
export const correctRun = updates('CORRECT_KHEN_THUONG_TU_DONG', (run: OpenRun) =>
  put('phe-duyet-khen-thuong', run),
);

/** Loads the persons, departments or units that can still be added to a run. */
const lookUp = (name: string, path: string) =>
  reads(name, (query: RunId) =>
    responseAs({ result: [choice] }, request(Endpoints.KHEN_THUONG + path, 'get', query)),
  );
export const getDataCreateAddCaNhan = lookUp('GET_DATA_CREATE_ADD_CA_NHAN', 'danh-sach-ca-nhan');
export const getDataCreateAddPhongBan = lookUp('GET_DATA_CREATE_ADD_PHONG_BAN', 'danh-sach-phong-ban');
export const getDataCreateAddDonVi = lookUp('GET_DATA_CREATE_ADD_DON_VI', 'danh-sach-don-vi');

const post = (name: string, path: string) =>
  creates(name, (entry: NewEntry) => request<ServerMessage>(Endpoints.KHEN_THUONG + path, 'post', entry));
export const postDataCreateAddCaNhan = post('POST_DATA_CREATE_ADD_CA_NHAN', 'them-ca-nhan-khen-thuong');
export const postDataCreateAddPhongBan = post('POST_DATA_CREATE_ADD_PHONG_BAN', 'them-phong-ban-khen-thuong');
export const postDataCreateAddDonVi = post('POST_DATA_CREATE_ADD_DON_VI', 'them-don-vi-khen-thuong');
