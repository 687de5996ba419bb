import { isLike } from '@/utils/storageItem';

import type { PXDFilter } from './types';

/** Who is to confirm next. */
export const listTrangThai = [
  { id: -1, name: 'Tất cả' },
  { id: 0, name: 'TPCN' },
  { id: 1, name: 'KTT CN' },
  { id: 2, name: 'GĐCN' },
  { id: 3, name: 'VPCT' },
  { id: 4, name: 'PTGĐ' },
];

export const listLoaiPXD = [
  { id: 0, name: 'Tất cả' },
  { id: 1, name: 'Vật tư' },
  { id: 2, name: 'Thành phẩm' },
  { id: 3, name: 'Thiết bị' },
];

const defaults: PXDFilter = {
  trangThai: listTrangThai[0],
  loaiPXD: listLoaiPXD[0],
  chiNhanh: { maCN: '00', tenCN: 'Tất cả' },
};

/** Fills in the default for each field of the persisted filter that is missing or malformed. */
export function completeFilter({ trangThai, loaiPXD, chiNhanh }: Partial<PXDFilter>): PXDFilter {
  return {
    trangThai: isLike(trangThai, defaults.trangThai) ? trangThai : defaults.trangThai,
    loaiPXD: isLike(loaiPXD, defaults.loaiPXD) ? loaiPXD : defaults.loaiPXD,
    chiNhanh: isLike(chiNhanh, defaults.chiNhanh) ? chiNhanh : defaults.chiNhanh,
  };
}
