import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DISMISS_ERROR, PREFIX, type ViTri } from '../types';
import type { NhapKhoCartonItem, NhapKhoMauCoItem, NhapKhoTPItem } from './types';

export const ListProductSlice = loadingSlice(
  'listProduct',
  `${PREFIX}LIST_PRODUCT_RECEIVED_DATA`,
  {
    listNhapKho: emptyPage<NhapKhoTPItem>(),
    listChiNhanh: [] as ChiNhanh[],
    /** An import with its lines, and the locations they can stand on. */
    nhapKho: {} as Partial<NhapKhoTPItem>,
    listMauCo: [] as NhapKhoMauCoItem[],
    listCarton: [] as NhapKhoCartonItem[],
    listViTri: [] as ViTri[],
  },
  DISMISS_ERROR,
);
