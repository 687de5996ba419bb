import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { XuatKhoCartonItem, XuatKhoMauCoItem, XuatKhoTPItem } from './types';

export const HistoryExportSlice = loadingSlice(
  'historyExport',
  `${PREFIX}HISTORY_EXPORT_RECEIVED_DATA`,
  {
    listHistoryExport: emptyPage<XuatKhoTPItem>(),
    listChiNhanh: [] as ChiNhanh[],
    historyExportDetail: {} as Partial<XuatKhoTPItem>,
    listXuatKho_MauCo: [] as XuatKhoMauCoItem[],
    listXuatKho_Carton: [] as XuatKhoCartonItem[],
  },
  DISMISS_ERROR,
);
