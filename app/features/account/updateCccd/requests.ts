/*
 * Defines the feature's requests: checking a scanned card, saving an update, listing past updates
 * page by page and fetching the photos of one. Those that read a reply pair the request with a
 * sample object from `types`, which tells the shape expected.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs, resultsAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { UpdateCCCDSlice } from './slice';
import {
  cardPhotos,
  cccdCheckReply,
  type CccdCheckRequest,
  type CccdHistoryEntry,
  cccdHistoryEntry,
  type CccdUpdate,
  PREFIX,
} from './types';

const { reads, updates } = requestsOf(PREFIX, UpdateCCCDSlice);
const pages = pagesOf(UpdateCCCDSlice);

export const onCheckQr = reads('UPDATE_CCCD_CHECK_QR', (card: CccdCheckRequest) =>
  resultsAs(cccdCheckReply, request(Endpoints.UPDATE_CCCD_CHECK_QR, 'post', card)),
);

/**
 * The photos are taken out of `card` first, so that `Object.entries` yields just the remaining
 * fields and neither photo enters the form twice.
 */
export const updateCCCD = updates('UPDATE_CCCD_UPDATE', ({ mat_truoc, mat_sau, ...card }: CccdUpdate) =>
  request<void>(
    Endpoints.UPDATE_CCCD_UPDATE,
    'post',
    formBody([['mat_truoc', mat_truoc], ['mat_sau', mat_sau], ...Object.entries(card)]),
  ),
);

/**
 * Rows are kept under `data_history`, the key that the slice declares, so the two names have to
 * change together.
 */
export const getHistory = pages('UPDATE_CCCD_HISTORY', 'data_history', {
  // `page` is spread last and therefore wins over a `page` in the query.
  ask: (query: object, page) =>
    responseAs(
      { results: [cccdHistoryEntry] },
      request(Endpoints.UPDATE_CCCD_HISTORY, 'get', { ...query, page }),
    ),
  rowsOf: ({ results }) => results,
  // One person can have updated a card several times.
  idOf: ({ idNhanSu, createdAt }) => `${idNhanSu} ${createdAt}`,
});

/** Photos of the update made at `createdAt`; without a time, of the person's latest update. */
export const onGetHistoryDetail = reads(
  'UPDATE_CCCD_HISTORY_DETAIL',
  ({ idNhanSu, createdAt }: CccdHistoryEntry) =>
    resultsAs(
      cardPhotos,
      request(fillUrl(Endpoints.UPDATE_CCCD_HISTORY_DETAIL, { idNhanSu }), 'get', {
        createdAt: createdAt || undefined,
      }),
    ),
);
