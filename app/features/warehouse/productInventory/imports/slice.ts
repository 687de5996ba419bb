import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh, ViTri } from '../types';
import type { NhapKhoCartonItem, NhapKhoMauCoItem, NhapKhoTPItem } from './types';

export const ListProductSlice = featureSlice('ListProduct', {
  listNhapKho: emptyPage<NhapKhoTPItem>(),
  listChiNhanh: [] as ChiNhanh[],
  /** An import with its lines, and the locations they can stand on. */
  nhapKho: {} as Partial<NhapKhoTPItem>,
  listMauCo: [] as NhapKhoMauCoItem[],
  listCarton: [] as NhapKhoCartonItem[],
  listViTri: [] as ViTri[],
});
