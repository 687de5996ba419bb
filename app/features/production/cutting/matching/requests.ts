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

const { reads, updates, creates, deletes } = requestsOf(PREFIX, CuttingBtpSlice);
const pages = pagesOf(CuttingBtpSlice);

/** 1: to be matched, 2: matched. */
export type MatchState = 1 | 2;

export interface ItemsQuery {
  indexTab: MatchState;
  textSearch: string;
}
const listOf = ({ indexTab }: ItemsQuery) => (indexTab === 1 ? 'waiting' : 'matched');
const askItems = (query: ItemsQuery, iPage: number) =>
  responseAs(
    { results: [maHangItem] },
    request(Endpoints.CUTTING_BTP_TRANG_CHINH_V2, 'get', { ...query, iPage }),
  );
export const getListBtp_TrangChinh = pages('CUTTING_BTP_GET_LIST', listOf, {
  ask: askItems,
  rowsOf: ({ results }) => results,
  idOf: ({ maChiNhanh, maHang }) => `${maChiNhanh} ${maHang}`,
});

/** Loads the parts of an item, with the item itself: new lays raise the number that can be matched. */
export const onGetListDetail_CuttingBtp = reads(
  'CUTTING_BTP_LIST_DETAIL',
  async (data: Pick<BtpMaHangItem, 'maHang' | 'maChiNhanh'> & { indexTab: MatchState }) => {
    const { maHang, maChiNhanh, indexTab } = data;
    const [lines, items] = await Promise.all([
      responseAs({ results: [phoiKienItem] }, request(Endpoints.CUTTING_BTP_LIST_DETAIL, 'get', data)),
      askItems({ indexTab, textSearch: maHang }, 1),
    ]);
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

/** These requests have no precise types yet, as no screen uses them: add the types along with a screen. */
type Open = Record<string, unknown>;
const asks = (name: string, key: keyof typeof Endpoints) =>
  reads(name, (data: Open) => request<{ results: unknown }>(Endpoints[key], 'get', data));

/** The sewing teams that baskets can go to. */
export const onGet_DS_ToSX_CuttingBtp = reads('CUTTING_BTP_GET_DS_TO_SX', () =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_DS_TO_SX),
);
/** Loads a basket by the code on it; the request below loads it by its ID. */
export const onGetDetail_ByQrCode_CuttingBtp = asks('CUTTING_BTP_CHECK_CART', 'CUTTING_BTP_CHECK_CART');
export const onGetDetail_ByID_CuttingBtp = asks('CUTTING_BTP_GET_DETAIL', 'CUTTING_BTP_GET_DETAIL');
/** Checks whether a code belongs to a storage place for baskets. */
export const onValidate_Qr_Location_CuttingBtp = asks(
  'CUTTING_BTP_VALIDATE_QR_LOCATION',
  'CUTTING_BTP_VALIDATE_QR_LOCATION',
);
export const onGetDataByDateCuttingBtp = asks('CUTTING_BTP_GET_DATA_BY_DATE', 'CUTTING_BTP_GET_DATA_BY_DATE');
export const onEdit_PhoiKien_CuttingBtp = updates('CUTTING_BTP_EDIT', (data: Open) =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_EDIT, 'post', data),
);
export const onXuat_PhoiKien_CuttingBtp = creates('CUTTING_BTP_XUAT_PHOI_KIEN', (data: Open) =>
  request<{ results: unknown }>(Endpoints.CUTTING_BTP_XUAT, 'post', data),
);
