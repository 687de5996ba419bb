import type { Answer } from '@/components/documents/replyNotice';
import { withOthers } from '@/components/unsaved/withOthers';
import { Endpoints } from '@/config/endpoints';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { PREFIX } from '../types';
import { marksOf, markTexts } from './marks';
import { ItemParametersSlice } from './slice';
import { type ItemMarks, itemParameters, type ThongSoMaHangFilter } from './types';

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

/** All of an item goes back, as it is by now with the marks that the user has changed. */
async function withOwnMarks(maHang: string, own: ItemMarks, known: readonly ItemMarks[]) {
  const { result } = (await askItem({ maHang })).data;
  if (!result) throw new Failure('', 'Mã hàng này không còn nữa');
  return { ...result, ...(await withOthers(own, known, marksOf(result), markTexts)) };
}
export const putThongSoMaHang = sets(
  'PUT_THONG_SO_MA_HANG',
  (maHang: string, own: ItemMarks, known: readonly ItemMarks[]) =>
    request<Answer>(`${Endpoints.APPROVAL}sua-thong-so-ma-hang`, 'put', withOwnMarks(maHang, own, known)),
);
