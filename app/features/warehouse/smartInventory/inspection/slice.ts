import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { DISMISS_ERROR, type KhoItem, type PackingListItem, PREFIX, type TheKhoCuonItem } from '../types';
import type { GiamDinhNPLItem } from './types';

export const InspectionSlice = loadingSlice(
  'inspection',
  `${PREFIX}INSPECTION`,
  {
    giamDinhNPL: {} as Partial<GiamDinhNPLItem>,
    listItemDetail: [] as PackingListItem[],
    listKho: [] as KhoItem[],
    /** The delivered roll that was opened last, and its stock cards. */
    itemDetail: {} as Partial<PackingListItem>,
    listTheKhoCuon: [] as TheKhoCuonItem[],
    listGiamDinhNPL: emptyPage<GiamDinhNPLItem>(),
  },
  DISMISS_ERROR,
);
