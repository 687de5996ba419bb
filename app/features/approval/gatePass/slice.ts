import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { PhieuRaCongItem, PhieuRaCongLineItem } from './types';

export const GatePassSlice = loadingSlice(
  'catPhieuXuatRaCong',
  `${PREFIX}CAT_RA_CONG`,
  {
    listPhieuXuat: emptyPage<PhieuRaCongItem>(),
    listChiNhanh: [] as ChiNhanh[],
    phieuXuat: {} as Partial<PhieuRaCongItem>,
    listPhieuXuat_ChiTiet: [] as PhieuRaCongLineItem[],
  },
  DISMISS_ERROR,
);
