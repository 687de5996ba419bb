import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { pagesOf } from '@/store/pages';
import { told } from '@/store/told';

import { idOf } from './rules';
import { IdeasSubscriptionSlice } from './slice';
import { type Confirmation, decision, registrations } from './types';

export const getListIdeasSubscription = pagesOf(IdeasSubscriptionSlice)(
  'IDEAS_SUBSCRIPTION_GET_LIST',
  'data',
  {
    ask: (query: { type: string }, iPage) =>
      told(registrations, request(Endpoints.IDEAS_SUBSCRIPTION_LIST, 'get', { ...query, iPage })),
    rowsOf: ({ results }) => results,
    idOf,
  },
);

export const confirm = (data: Confirmation) =>
  told(
    decision,
    request(
      data.type === 'CONFIRM' ? Endpoints.IDEAS_SUBSCRIPTION_CONFIRM : Endpoints.IDEAS_SUBSCRIPTION_CANCEL,
      'post',
      data,
    ),
  );
