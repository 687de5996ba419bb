import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DIMISS_ERROR, PREFIX } from '../types';
import type { BangTinhItem, BangTinhRecord, ThongTinP2, VatTuItem } from './types';

export const BusinessPlanSlice = loadingSlice(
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
