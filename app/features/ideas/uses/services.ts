import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { type Confirmation, decision, registrations } from './types';

export const getList = (query: { type: string }, iPage: number) =>
  told(registrations, request(Endpoints.IDEAS_SUBSCRIPTION_LIST, 'get', { ...query, iPage }));

export const confirm = (data: Confirmation) =>
  told(
    decision,
    request(
      data.type === 'CONFIRM' ? Endpoints.IDEAS_SUBSCRIPTION_CONFIRM : Endpoints.IDEAS_SUBSCRIPTION_CANCEL,
      'post',
      data,
    ),
  );
