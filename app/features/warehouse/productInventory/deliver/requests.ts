import type { AxiosResponse } from 'axios';

import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { request } from '@/services/request';
import { mapResponse, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { formatDate } from '@/utils/dates';

import { branch, PREFIX } from '../types';
import { DeliverAndReceiveSlice } from './slice';
import * as T from './types';

const PAGE = 100;
const HAND_OVERS = `${Endpoints.PRODUCT_INVENTORY}giao_nhan`;
const CREATE = `${Endpoints.PRODUCT_INVENTORY}giao_nhan_create`;

const { reads, readsInBackground, creates, updates, deletes } = requestsOf(PREFIX, DeliverAndReceiveSlice);
const pages = pagesOf(DeliverAndReceiveSlice);

const askHandOvers = (query: T.DeliverFilter, page: number) =>
  responseAs(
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
  (query: T.CreateDeliverFilter) => mapResponse(T.readToHandOver, request(CREATE, 'get', query)),
);

export const postDataCreateDeliverAndReceive = creates(
  'POST_DATA_CREATE_DELIVER_AND_RECEIVE',
  (pieces: T.DeliverRequest) => request<ServerMessage>(CREATE, 'post', pieces),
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
export const getDeliverAndReceiveDetail = readsInBackground(
  'GET_DELIVER_AND_RECEIVE_PRODUCT_DETAIL',
  (handOver: T.GiaoNhanItem, list: T.DeliverList) => askHandOver(handOver, list),
);

const askAgain = (handOver: T.GiaoNhanItem, list: T.DeliverList) =>
  askHandOver(handOver, list).then(({ data }) => data);

const texts = { soLuong_SanPham: 'Số lượng sản phẩm' };

/** Corrects the quantity of a handover. If a colleague has corrected it too, the user is asked. */
export const putDataDeliverAndReceive = updates(
  'PUT_DATA_DELIVER_AND_RECEIVE',
  async (newest: T.GiaoNhanItem, _: T.DeliverList, own: T.Correction, known: readonly T.Correction[]) => {
    const { soLuong_SanPham } = newest;
    const corrected = await resolveConflicts(own, known, { soLuong_SanPham }, texts);
    return request<ServerMessage>(HAND_OVERS, 'put', { ...newest, ...corrected });
  },
  { staleCheck: { read: askAgain, compareBy: T.idOfHandOver } },
);

export const deleteHandOver = deletes(
  'DELETE_DELIVER_AND_RECEIVE',
  (newest: T.GiaoNhanItem, _: T.DeliverList) =>
    request<ServerMessage>(HAND_OVERS, 'put', { ...newest, tonTai: false }),
  { staleCheck: { read: askAgain, compareBy: ({ soLuong_SanPham }) => soLuong_SanPham } },
);
