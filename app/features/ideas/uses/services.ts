import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { type Confirmation, decision, registrations } from './types';

const IDEAS_SUBSCRIPTION_LIST = main('ideas/uses');
const IDEAS_SUBSCRIPTION_CONFIRM = main('ideas/uses/confirm');

export const getList = (query: { type: string }, iPage: number) =>
  told(registrations, request(IDEAS_SUBSCRIPTION_LIST, 'get', { ...query, iPage }));

export const confirm = (data: Confirmation) =>
  told(decision, request(IDEAS_SUBSCRIPTION_CONFIRM, 'post', data));
