import { request } from '@/services/request';
import { maybe, told } from '@/store/told';

import { SMART_INVENTORY } from '../endpoints';
import { rollCard } from '../types';
import type * as T from './types';

/** The rolls a label stands for, each with what can be issued of it. */
export const scanToIssue = (query: T.CodeQuery) =>
  told(
    { result: [{ ...rollCard, soLuong_Xuat: maybe(0) }] },
    request(`${SMART_INVENTORY}the-kho-cuon-xuat`, 'get', query),
  );

/** Rolls of a material that a warehouse holds, the oldest first. */
export const askSuggestions = (query: T.SuggestionFilter & { page: number }) =>
  told({ result: [rollCard] }, request(`${SMART_INVENTORY}the-kho-cuon-goi-y`, 'get', query));
