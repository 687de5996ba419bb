import { request } from '@/services/request';

import { SMART_INVENTORY } from '../endpoints';
import type { TheKhoCuonItem } from '../types';
import type * as T from './types';

/** The rolls a label stands for, each with what can be issued of it. */
export const scanToIssue = (query: T.CodeQuery) =>
  request<{ result: T.RollToIssue[] }>(`${SMART_INVENTORY}the-kho-cuon-xuat`, 'get', query);

/** Rolls of a material that a warehouse holds, the oldest first. */
export const getSuggestions = (query: T.SuggestionFilter & { page: number }) =>
  request<{ result: TheKhoCuonItem[] }>(`${SMART_INVENTORY}the-kho-cuon-goi-y`, 'get', query);
