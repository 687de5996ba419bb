import type { Reply } from '@/components/documents/replyNotice';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import { DEVICE } from '../../device/endpoints';
import type { ChiNhanh } from '../types';
import type { ExportBillId, TransferId } from './actions';
import type {
  DeviceFilter,
  DieuChuyenThietBiItem,
  PheDuyetItem,
  PhieuXuatThietBiItem,
  TaiSanItem,
} from './types';

/** Both kinds of document are asked for and decided in the same way. */
const operations = <T, Id extends object, Lines>(path: string, idOf: (param: Id) => number | string) => {
  const one = (param: Id) => fillUrl(`${DEVICE}${path}/{id}`, { id: idOf(param) });
  return {
    getList: (query: DeviceFilter & { page: number }) =>
      request<{ result: T[]; listChiNhanh: ChiNhanh[] }>(DEVICE + path, 'get', query),
    getDetail: (param: Id) =>
      request<{ result: T; listPheDuyet: PheDuyetItem[] } & Lines>(one(param), 'get', param),
    putDetail: (param: Id) => request<Reply>(one(param), 'put', param),
  };
};

export type GetList<T> = ReturnType<typeof operations<T, object, object>>['getList'];

export const transfers = operations<DieuChuyenThietBiItem, TransferId, { listTaiSan: TaiSanItem[] }>(
  'dieuchuyen',
  ({ id_QuyetDinh }) => id_QuyetDinh,
);

export const exportBills = operations<
  PhieuXuatThietBiItem,
  ExportBillId,
  { listPhieuXuatChiTiet: TaiSanItem[] }
>('phieuxuat', ({ id_PhieuXuat }) => id_PhieuXuat);
