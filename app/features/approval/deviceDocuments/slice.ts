import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { DieuChuyenThietBiItem, PheDuyetItem, PhieuXuatThietBiItem, TaiSanItem } from './types';

export const DeviceTransferSlice = loadingSlice('deviceTransfer', `${PREFIX}DEVICE_TRANSFER`, {
  listChiNhanh: [] as ChiNhanh[],

  listTransfer: emptyPage<DieuChuyenThietBiItem>(),
  transfer: {} as Partial<DieuChuyenThietBiItem>,
  listTaiSan: [] as TaiSanItem[],
  listPheDuyet: [] as PheDuyetItem[],

  listExportBill: emptyPage<PhieuXuatThietBiItem>(),
  exportBill: {} as Partial<PhieuXuatThietBiItem>,
  listPhieuXuatChiTiet: [] as TaiSanItem[],
  /** Apart from those of the transfer, which opens over the bill it belongs to. */
  listPheDuyetPhieuXuat: [] as PheDuyetItem[],
});
