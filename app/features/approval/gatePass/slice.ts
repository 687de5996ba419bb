import { olderSlice } from '@/store/olderSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, PREFIX, type ChiNhanh } from '../types';
import type { PhieuRaCongItem, PhieuRaCongLineItem } from './types';

export const GatePassSlice = olderSlice(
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
