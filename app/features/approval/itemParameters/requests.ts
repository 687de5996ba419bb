import type { Answer } from '@/components/documents/replyNotice';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';
import { withChanges } from '@/utils/merge';

import { PREFIX } from '../types';
import { ItemParametersSlice } from './slice';
import { itemParameters, type ThongSoMaHangFilter, type ThongSoMaHangItem } from './types';

const { reads, sets } = requestsOf(PREFIX, ItemParametersSlice);
const pages = pagesOf(ItemParametersSlice);

export const getListThongSoMaHang = pages('GET_LIST_THONG_SO_MA_HANG', 'listMaHang', {
  ask: (query: ThongSoMaHangFilter, page) =>
    told(
      { result: [itemParameters] },
      request(`${Endpoints.APPROVAL}thong-so-ma-hang`, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: item => item.maHang,
});

const askItem = (query: { maHang: string }) =>
  told(
    { result: maybe(itemParameters) },
    request(`${Endpoints.APPROVAL}thong-so-ma-hang-chi-tiet`, 'get', query),
  );
export const getThongSoMaHangDetail = reads('GET_THONG_SO_MA_HANG_DETAIL', askItem);

/** All of an item goes back: what others have changed meanwhile stays. */
export const putThongSoMaHang = sets(
  'PUT_THONG_SO_MA_HANG',
  (item: ThongSoMaHangItem, begun: ThongSoMaHangItem) =>
    request<Answer>(
      `${Endpoints.APPROVAL}sua-thong-so-ma-hang`,
      'put',
      askItem({ maHang: item.maHang }).then(({ data }) => withChanges(item, begun, data.result ?? begun)),
    ),
);
