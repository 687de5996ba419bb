import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, type KhoItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { IssuedRoll, PhieuXuatKhoItem, PhieuXuatKhoLine } from './types';

export const SupplyBillSlice = loadingSlice(
  'supplyBill',
  `${PREFIX}SUPPLY_BILL`,
  {
    listKho: [] as KhoItem[],
    listPhieuXuatKho: emptyPage<PhieuXuatKhoItem>(),
    phieuXuatKho: {} as Partial<PhieuXuatKhoItem>,
    listPhieuXuat_ChiTiet: [] as PhieuXuatKhoLine[],
    listTheKhoCuon_Suggest: emptyPage<TheKhoCuonItem>(),
    listPhieuXuat_TheKhoCuon: [] as IssuedRoll[],
  },
  DISMISS_ERROR,
);
