import { olderSlice } from '@/store/olderSlice';
import { emptyPage } from '@/store/pagedList';

import { DIMISS_ERROR, PREFIX, type ChiNhanh } from '../types';
import type { BangTinhItem, BangTinhRecord, ThongTinP2, VatTuItem } from './types';

export const BusinessPlanSlice = olderSlice(
  'businessPlan',
  `${PREFIX}BUSINESS_PLAN`,
  {
    listBangTinh: emptyPage<BangTinhItem>(),
    listChiNhanh: [] as ChiNhanh[],
    /** What the three below were asked for by. */
    maHang_ID: null as number | string | null,
    bangTinh: {} as Partial<BangTinhRecord>,
    thongTinP2: null as ThongTinP2 | null,
    bangTinhGiaThanh_ChiTiet: [] as VatTuItem[],
  },
  DIMISS_ERROR,
);
