import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DIMISS_ERROR, PREFIX } from '../types';
import type { PXDLineItem, PXDRecord, PXDSignature, PXDSummaryItem } from './types';

export const PXDSlice = loadingSlice(
  'PXD_ExportBill',
  `${PREFIX}PXD_EXPORT_BILL`,
  {
    listPhieuXuat: emptyPage<PXDSummaryItem>(),
    listChiNhanh: [] as ChiNhanh[],
    /** Whose the three below are: the bill itself doesn't say. */
    id_PhieuXuat: null as number | string | null,
    phieuXuat: {} as Partial<PXDRecord>,
    listChiTiet: [] as PXDLineItem[],
    listPheDuyet: [] as PXDSignature[] | null,
  },
  DIMISS_ERROR,
);
