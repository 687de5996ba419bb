import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { ListXuatCartonItem, ListXuatItem, ListXuatMauCoItem } from './types';

export const ExportProductSlice = loadingSlice(
  'exportProduct',
  `${PREFIX}EXPORT_PRODUCT_GET_DATA`,
  {
    listXuat: emptyPage<ListXuatItem>(),
    listChiNhanh: [] as ChiNhanh[],
    /** Whose lines are held: the back end sends them without it. */
    id_ListXuat: undefined as number | undefined,
    listMauCo: [] as ListXuatMauCoItem[],
    listCarton: [] as ListXuatCartonItem[],
  },
  DISMISS_ERROR,
);
