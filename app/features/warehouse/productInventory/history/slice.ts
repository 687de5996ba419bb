import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, PREFIX } from '../types';
import type { XuatKhoTPItem } from './types';

export const HistoryExportSlice = featureSlice('HistoryExport', PREFIX, 'HISTORY_EXPORT', {
  listChiNhanh: [] as ChiNhanh[],
  listHistoryExport: emptyPage<XuatKhoTPItem>(),
});
