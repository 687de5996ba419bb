import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { marksOf, markTexts } from './marks';
import { ItemParametersSlice } from './slice';
import { type ItemMarks, itemParameters, type ThongSoMaHangFilter } from './types';

const { reads, updates } = requestsOf(PREFIX, ItemParametersSlice);
const pages = pagesOf(ItemParametersSlice);

export const getListThongSoMaHang = pages('GET_LIST_THONG_SO_MA_HANG', 'listMaHang', {
  ask: (query: ThongSoMaHangFilter, page) =>
    responseAs(
      { result: [itemParameters] },
      request(`${Endpoints.APPROVAL}thong-so-ma-hang`, 'get', { ...query, page }),
    ),
  rowsOf: ({ result }) => result,
  idOf: item => item.maHang,
});

const askItem = (query: { maHang: string }) =>
  responseAs(
    { result: maybe(itemParameters) },
    request(`${Endpoints.APPROVAL}thong-so-ma-hang-chi-tiet`, 'get', query),
  );
export const getThongSoMaHangDetail = reads('GET_THONG_SO_MA_HANG_DETAIL', askItem);

/** Merges the user's marks into the current item, as a save sends the whole item. */
async function withOwnMarks(maHang: string, own: ItemMarks, known: readonly ItemMarks[]) {
  const { result } = (await askItem({ maHang })).data;
  if (!result) throw new Failure('', 'Mã hàng này không còn nữa');
  return { ...result, ...(await resolveConflicts(own, known, marksOf(result), markTexts)) };
}
export const putThongSoMaHang = updates(
  'PUT_THONG_SO_MA_HANG',
  (maHang: string, own: ItemMarks, known: readonly ItemMarks[]) =>
    request<ServerMessage>(
      `${Endpoints.APPROVAL}sua-thong-so-ma-hang`,
      'put',
      withOwnMarks(maHang, own, known),
    ),
);
