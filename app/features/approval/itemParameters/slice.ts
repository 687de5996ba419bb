import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, PREFIX } from '../types';
import type { ThongSoMaHangItem } from './types';

export const ItemParametersSlice = loadingSlice(
  'thongSoMaHang',
  `${PREFIX}THONG_SO_MA_HANG`,
  { listMaHang: emptyPage<ThongSoMaHangItem>(), maHangDetail: {} as Partial<ThongSoMaHangItem> },
  DISMISS_ERROR,
);
