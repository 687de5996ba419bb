import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DIMISS_ERROR, PREFIX } from '../types';
import type { DeNghiItem, DeNghiLineItem, DeNghiRecord } from './types';

export const PaymentOrderSlice = loadingSlice(
  'paymentOrder',
  `${PREFIX}PAYMENT_ORDER`,
  {
    listDeNghi: emptyPage<DeNghiItem>(),
    /** What the two below were asked for by. */
    id_DeNghiThanhToan: null as number | string | null,
    deNghi: {} as Partial<DeNghiRecord>,
    listChiTiet: [] as DeNghiLineItem[],
  },
  DIMISS_ERROR,
);
