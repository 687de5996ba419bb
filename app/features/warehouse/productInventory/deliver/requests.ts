import type { AxiosResponse } from 'axios';

import type { Answer } from '@/components/documents/replyNotice';
import { withOthers } from '@/components/unsaved/withOthers';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told, toldBy } from '@/store/told';
import { formatDate } from '@/utils/dates';

import { branch, PREFIX } from '../types';
import { DeliverAndReceiveSlice } from './slice';
import * as T from './types';

const PAGE = 100;
const HAND_OVERS = `${Endpoints.PRODUCT_INVENTORY}giao_nhan`;
const CREATE = `${Endpoints.PRODUCT_INVENTORY}giao_nhan_create`;

const { reads, readsAside, adds, sets, deletes } = requestsOf(PREFIX, DeliverAndReceiveSlice);
const pages = pagesOf(DeliverAndReceiveSlice);

const askHandOvers = (query: T.DeliverFilter, page: number) =>
  told(
    { result: [T.handOver], listChiNhanh: [branch], listBoPhan: [T.department] },
    request(HAND_OVERS, 'get', { ...query, page }),
  );
export const getListDeliverAndReciveProduct = pages('GET_LIST_DELIVER_AND_RECEIVE_PRODUCT', 'listGiaoNhan', {
  ask: askHandOvers,
  rowsOf: ({ result }) => result,
  keeps: ({ listChiNhanh, listBoPhan }) => ({ listChiNhanh, listBoPhan }),
});

export const getDataCreateDeliverAndReceive = reads(
  'GET_DATA_CREATE_DELIVER_AND_RECEIVE',
  (query: T.CreateDeliverFilter) => toldBy(T.readToHandOver, request(CREATE, 'get', query)),
);

export const postDataCreateDeliverAndReceive = adds(
  'POST_DATA_CREATE_DELIVER_AND_RECEIVE',
  (pieces: T.DeliverRequest) => request<Answer>(CREATE, 'post', pieces),
);

/** Finds a handover in the list of its day, as the back end has no request for a single one. */
async function askHandOver(
  handOver: T.GiaoNhanItem,
  list: T.DeliverList,
  page = 1,
  before: readonly T.GiaoNhanItem[] = [],
): Promise<AxiosResponse<T.GiaoNhanItem | undefined>> {
  const day = formatDate(handOver.ngayNhap, 'YYYY-MM-DD');
  const query = { ...list, search: handOver.maHang, batDau: day, ketThuc: day };
  const { data, ...rest } = await askHandOvers(query, page);
  const all = [...before, ...data.result];
  return data.result.length < PAGE
    ? { ...rest, data: T.sameHandOver(handOver, all) }
    : askHandOver(handOver, list, page + 1, all);
}
export const getDeliverAndReceiveDetail = readsAside(
  'GET_DELIVER_AND_RECEIVE_PRODUCT_DETAIL',
  (handOver: T.GiaoNhanItem, list: T.DeliverList) => askHandOver(handOver, list),
);

const askAgain = (handOver: T.GiaoNhanItem, list: T.DeliverList) =>
  askHandOver(handOver, list).then(({ data }) => data);

const texts = { soLuong_SanPham: 'Số lượng sản phẩm' };

/** Corrects the quantity of a handover. If a colleague has corrected it too, the user is asked. */
export const putDataDeliverAndReceive = sets(
  'PUT_DATA_DELIVER_AND_RECEIVE',
  async (newest: T.GiaoNhanItem, _: T.DeliverList, own: T.Correction, known: readonly T.Correction[]) => {
    const { soLuong_SanPham } = newest;
    const corrected = await withOthers(own, known, { soLuong_SanPham }, texts);
    return request<Answer>(HAND_OVERS, 'put', { ...newest, ...corrected });
  },
  { restsOn: { read: askAgain, seen: T.idOfHandOver } },
);

export const deleteHandOver = deletes(
  'DELETE_DELIVER_AND_RECEIVE',
  (newest: T.GiaoNhanItem, _: T.DeliverList) =>
    request<Answer>(HAND_OVERS, 'put', { ...newest, tonTai: false }),
  { restsOn: { read: askAgain, seen: ({ soLuong_SanPham }) => soLuong_SanPham } },
);
