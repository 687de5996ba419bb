import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';

import { idOf } from './rules';
import { IdeasSubscriptionSlice } from './slice';
import { type Confirmation, decision, registrations } from './types';

export const getListIdeasSubscription = pagesOf(IdeasSubscriptionSlice)(
  'IDEAS_SUBSCRIPTION_GET_LIST',
  'data',
  {
    ask: (query: { type: string }, iPage) =>
      responseAs(registrations, request(Endpoints.IDEAS_SUBSCRIPTION_LIST, 'get', { ...query, iPage })),
    rowsOf: ({ results }) => results,
    idOf,
  },
);

export const confirm = (data: Confirmation) =>
  responseAs(
    decision,
    request(
      data.type === 'CONFIRM' ? Endpoints.IDEAS_SUBSCRIPTION_CONFIRM : Endpoints.IDEAS_SUBSCRIPTION_CANCEL,
      'post',
      data,
    ),
  );
