/*
 * Reads, saves and deletes matching records, bound to the matching slice. The list and the detail
 * screen ask for items through the same function, so the detail gets its item in the same shape as
 * the list. Answers that carry data are described by a sample object, while the save is typed as
 * returning nothing.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { savedLine } from './match';
import { CuttingBtpSlice } from './slice';
import { type BtpMaHangItem, maHangItem, type PhoiKienItem, phoiKienItem } from './types';

const { reads, creates, deletes } = requestsOf(PREFIX, CuttingBtpSlice);
const pages = pagesOf(CuttingBtpSlice);

/** 1: to be matched, 2: matched. */
export type MatchState = 1 | 2;

export interface ItemsQuery {
  indexTab: MatchState;
  textSearch: string;
}
/**
 * Tab 1 fills `waiting` and tab 2 fills `matched`. Both names are fields of the slice, so they
 * have to change together.
 */
const listOf = ({ indexTab }: ItemsQuery) => (indexTab === 1 ? 'waiting' : 'matched');
const askItems = (query: ItemsQuery, iPage: number) =>
  responseAs(
    { results: [maHangItem] },
    request(Endpoints.CUTTING_BTP_TRANG_CHINH_V2, 'get', { ...query, iPage }),
  );
export const getListBtp_TrangChinh = pages('CUTTING_BTP_GET_LIST', listOf, {
  ask: askItems,
  rowsOf: ({ results }) => results,
  // The same item code can occur at several branches, so the ID joins both: branch 01 with item
  // QJ-118 gives "01 QJ-118".
  idOf: ({ maChiNhanh, maHang }) => `${maChiNhanh} ${maHang}`,
});

/** Loads the parts of an item, with the item itself: new lays raise the number that can be matched. */
export const onGetListDetail_CuttingBtp = reads(
  'CUTTING_BTP_LIST_DETAIL',
  async (data: Pick<BtpMaHangItem, 'maHang' | 'maChiNhanh'> & { indexTab: MatchState }) => {
    const { maHang, maChiNhanh, indexTab } = data;
    // Both requests run at the same time, and if either fails, the whole read fails.
    const [lines, items] = await Promise.all([
      responseAs({ results: [phoiKienItem] }, request(Endpoints.CUTTING_BTP_LIST_DETAIL, 'get', data)),
      askItems({ indexTab, textSearch: maHang }, 1),
    ]);
    // A search by text can bring other items or branches too, so the exact pair is picked here.
    // Only page 1 is asked for: `item` is undefined if the pair isn't on it, and readers need a
    // fallback.
    const item = items.data.results.find(other => other.maHang === maHang && other.maChiNhanh === maChiNhanh);
    return { ...lines, data: { ...lines.data, item } };
  },
);
/** Fills new baskets, and changes those that are filled already. */
export const onAdd_PhoiKien_CuttingBtp = creates(
  'CUTTING_BTP_ADD',
  (lines: readonly PhoiKienItem[]) =>
    request<void>(Endpoints.CUTTING_BTP_ADD_V2, 'post', { dataPost: lines.map(savedLine) }),
  { isNew: lines => lines.some(({ id_GioPhoiKien }) => !id_GioPhoiKien) },
);
export const onDelete_PhoiKien_CuttingBtp = deletes('CUTTING_BTP_DELETE', (id: number) =>
  responseAs({ message: '' }, request(fillUrl(Endpoints.CUTTING_BTP_DELETE_V2, { id }), 'delete')),
);
