import { loadingSlice } from '@/store/loadingSlice';

import {
  DISMISS_ERROR,
  type KhoItem,
  type PackingListItem,
  PREFIX,
  type TheKhoCuonItem,
  type ViTriKhoItem,
} from '../types';

export const UpdateLocationSlice = loadingSlice(
  'updateLocation',
  `${PREFIX}UPDATE_LOCATION`,
  {
    listKho: [] as KhoItem[],
    /** Of the chosen warehouse. */
    listViTri: [] as ViTriKhoItem[],
    listItemDetail: [] as PackingListItem[],
    listTheKhoCuon: [] as TheKhoCuonItem[],
  },
  DISMISS_ERROR,
);
