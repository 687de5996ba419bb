/*
 * Holds the state of the export history: branches and paged exports, both empty at first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { ChiNhanh } from '../types';
import type { XuatKhoTPItem } from './types';

export const HistoryExportSlice = featureSlice('HistoryExport', {
  listChiNhanh: [] as ChiNhanh[],
  listHistoryExport: emptyPage<XuatKhoTPItem>(),
});
