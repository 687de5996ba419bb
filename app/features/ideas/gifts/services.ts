import { main } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { type ExchangeQuery, exchanges, scoredIdeas } from './types';

const IDEAS_REPORT_LIST_DOI_QUA = main('ideas/gifts');
const IDEAS_REPORT_LIST_IDEA_RATE_TOTAL = main('ideas/scored');

export const getExchanges = (query: ExchangeQuery, iPage: number) =>
  told(exchanges, request(IDEAS_REPORT_LIST_DOI_QUA, 'get', { ...query, iPage }));

export const getScoredIdeas = (query: { maNS: string }, iPage: number) =>
  told(scoredIdeas, request(IDEAS_REPORT_LIST_IDEA_RATE_TOTAL, 'get', { ...query, iPage }));
