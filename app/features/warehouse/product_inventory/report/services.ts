import type { DuBaoKhoItem } from '@/components/reports/capacityFigure';
import { request } from '@/services/request';

import { PRODUCT_INVENTORY } from '../endpoints';
import type { ChiNhanh } from '../types';
import type * as T from './types';

export const getReport = (query: T.ReportFilter) =>
  request<{
    listChiNhanh: ChiNhanh[];
    listBaoCao: T.BaoCaoItem[];
    stockTime: string;
    listViTri: T.ViTriSuDungItem[];
    duBaoKho: DuBaoKhoItem[];
  }>(`${PRODUCT_INVENTORY}report`, 'get', query);
