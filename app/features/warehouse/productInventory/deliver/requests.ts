import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { told, toldBy } from '@/store/told';

import { branch, PREFIX } from '../types';
import { DeliverAndReceiveSlice } from './slice';
import * as T from './types';

const HAND_OVERS = `${Endpoints.PRODUCT_INVENTORY}giao_nhan`;
const CREATE = `${Endpoints.PRODUCT_INVENTORY}giao_nhan_create`;

const { reads, adds, sets } = requestsOf(PREFIX, DeliverAndReceiveSlice);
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

export const putDataDeliverAndReceive = sets('PUT_DATA_DELIVER_AND_RECEIVE', (changed: T.GiaoNhanUpdate) =>
  request<Answer>(HAND_OVERS, 'put', changed),
);
