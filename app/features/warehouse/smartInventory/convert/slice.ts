import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, type KhoItem, PREFIX } from '../types';
import type { PhieuXuatChiTietItem, PhieuXuatChuyenItem, TransferredRoll } from './types';

export const ConvertSlice = loadingSlice(
  'convert',
  `${PREFIX}CONVERT`,
  {
    listKho: [] as KhoItem[],
    listPhieuXuatChuyen: { ...emptyPage<PhieuXuatChuyenItem>(), next: false },
    phieuXuat: {} as Partial<PhieuXuatChuyenItem>,
    listPhieuXuat_ChiTiet: [] as PhieuXuatChiTietItem[],
    listPhieuXuat_TheKhoCuon: [] as TransferredRoll[],
  },
  DISMISS_ERROR,
);
