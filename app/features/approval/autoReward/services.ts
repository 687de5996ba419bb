import type { Reply } from '@/components/documents/replyNotice';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type {
  CaNhanChoice,
  DonViChoice,
  KhenThuongFilter,
  KhenThuongTuDongItem,
  NewEntry,
  OpenRun,
  PhongBanChoice,
  RunId,
} from './types';

const KHEN_THUONG = main('khen-thuong-tu-dong/');

export const getList = (query: KhenThuongFilter & { page: number }) =>
  request<{ result: KhenThuongTuDongItem[] }>(`${KHEN_THUONG}danh-sach`, 'get', query);

export const getDetail = (query: RunId) =>
  request<{ result: KhenThuongTuDongItem } & Pick<OpenRun, 'listCaNhan' | 'listPhongBan' | 'listDonVi'>>(
    fillUrl(`${KHEN_THUONG}danh-sach/{id}`, { id: query.id_Kttd }),
    'get',
    query,
  );

const send = <P>(method: 'put' | 'post', path: string) => {
  return (body: P) => request<Reply>(KHEN_THUONG + path, method, body);
};
export const approve = send<OpenRun>('put', 'phe-duyet-khen-thuong');
export const cancel = send<OpenRun>('put', 'huy-duyet-khen-thuong');
export const addPerson = send<NewEntry>('post', 'them-ca-nhan-khen-thuong');
export const addDepartment = send<NewEntry>('post', 'them-phong-ban-khen-thuong');
export const addUnit = send<NewEntry>('post', 'them-don-vi-khen-thuong');

type Units = { listDonVi: DonViChoice[] };
export const getPersons = (query: RunId) =>
  request<{ result: CaNhanChoice[]; listPhongBan: PhongBanChoice[] } & Units>(
    `${KHEN_THUONG}danh-sach-ca-nhan`,
    'get',
    query,
  );
export const getDepartments = (query: RunId) =>
  request<{ result: PhongBanChoice[] } & Units>(`${KHEN_THUONG}danh-sach-phong-ban`, 'get', query);
export const getUnits = (query: RunId) =>
  request<{ result: DonViChoice[] }>(`${KHEN_THUONG}danh-sach-don-vi`, 'get', query);
