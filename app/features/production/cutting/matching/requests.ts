import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { PREFIX } from '../types';
import type { SavedLine } from './match';
import { CuttingBtpSlice } from './slice';
import { maHangItem, phoiKienItem } from './types';

const BASKETS = main('cutting/matching/baskets');

/** 1: to be matched, 2: matched. */
export type MatchState = 1 | 2;

export interface ItemsQuery {
  indexTab: MatchState;
  textSearch: string;
}
export const askItems = (query: ItemsQuery & { iPage: number }) =>
  told({ results: [maHangItem] }, request(main('cutting/matching/items'), 'get', query));

const { reads, adds, deletes } = requestsOf(PREFIX, CuttingBtpSlice);
export const onGetListDetail_CuttingBtp = reads(
  'CUTTING_BTP_LIST_DETAIL',
  (data: { maHang: string; maChiNhanh: string; indexTab: MatchState }) =>
    told({ results: [phoiKienItem] }, request(main('cutting/matching/lines'), 'get', data)),
);
export const onAdd_PhoiKien_CuttingBtp = adds('CUTTING_BTP_ADD', (dataPost: SavedLine[]) =>
  request<void>(BASKETS, 'post', { dataPost }),
);
export const onDelete_PhoiKien_CuttingBtp = deletes(
  'CUTTING_BTP_DELETE',
  (id: number) => told({ message: '' }, request(fillUrl(`${BASKETS}/{id}`, { id }), 'delete')),
  { per: id => id },
);
