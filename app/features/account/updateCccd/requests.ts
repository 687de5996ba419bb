import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, resultsOf, told } from '@/store/told';

import { UpdateCCCDSlice } from './slice';
import {
  cccdCheckReply,
  type CccdCheckRequest,
  cccdDetail,
  cccdHistoryEntry,
  type CccdUpdate,
  type PastUpdate,
  PREFIX,
} from './types';

const UPDATES = main('citizen-id/updates');
const { reads, adds } = requestsOf(PREFIX, UpdateCCCDSlice);

export const onCheckQr = reads('UPDATE_CCCD_CHECK_QR', (card: CccdCheckRequest) =>
  resultsOf(cccdCheckReply, request(main('citizen-id/check'), 'post', card)),
);

export const updateCCCD = adds('UPDATE_CCCD_UPDATE', ({ mat_truoc, mat_sau, ...card }: CccdUpdate) =>
  request<{ message: string }>(
    UPDATES,
    'post',
    formBody([['mat_truoc', mat_truoc], ['mat_sau', mat_sau], ...Object.entries(card)]),
  ),
);

export const askHistory = (query: { page: number }) =>
  told({ results: [cccdHistoryEntry] }, request(UPDATES, 'get', query));

export const onGetHistoryDetail = reads('UPDATE_CCCD_HISTORY_DETAIL', ({ idNhanSu, createdAt }: PastUpdate) =>
  resultsOf(maybe(cccdDetail), request(fillUrl(`${UPDATES}/{idNhanSu}`, { idNhanSu }), 'get', { createdAt })),
);
