import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { type ExchangeQuery, exchanges, scoredIdeas } from './types';

export const getExchanges = (query: ExchangeQuery, iPage: number) =>
  told(exchanges, request(Endpoints.IDEAS_REPORT_LIST_DOI_QUA, 'get', { ...query, iPage }));

export const getScoredIdeas = (query: { maNS: string }, iPage: number) =>
  told(scoredIdeas, request(Endpoints.IDEAS_REPORT_LIST_IDEA_RATE_TOTAL, 'get', { ...query, iPage }));
