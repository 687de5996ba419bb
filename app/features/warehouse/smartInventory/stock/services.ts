import type { DuBaoKhoItem } from '@/components/reports/capacityFigure';
import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { KhoItem } from '../types';
import type * as T from './types';

interface Overview {
  stockTime: T.StockTimeItem[];
  listViTriSuDung: T.ViTriSuDungItem[];
  listKho: KhoItem[];
  duBaoKho: DuBaoKhoItem[];
}

export const getOverview = (query: T.KhoId) =>
  request<Overview>(`${SMART_INVENTORY}bao-cao-tong-quan`, 'get', query);

export const getStock = (query: T.KhoId) =>
  request<{ result: T.StockItem[]; listKho: KhoItem[] }>(
    `${SMART_INVENTORY}the-kho-cuon-stock`,
    'get',
    query,
  );
