import { request } from '@/services/request';
import { maybe, told } from '@/store/told';

import { fabricRoll, idOfRoll } from '../types';
import * as T from './types';

/** The rolls a label stands for, each with what can be issued of it. */
export const scanToIssueAt = (address: string) => (query: T.CodeQuery) =>
  told(
    { result: [{ ...fabricRoll, color_Code: maybe(''), soLuong_Xuat: maybe(0) }] },
    request(address, 'get', query),
  );

/** Rolls of a material that a warehouse holds, the oldest first: for `pagesOf`. */
export const suggestionsAt = (address: string) => ({
  ask: (query: T.SuggestionFilter, page: number) =>
    told({ result: [T.suggestedRoll] }, request(address, 'get', { ...query, page })),
  rowsOf: ({ result }: { result: T.SuggestedRoll[] }) => result,
  idOf: idOfRoll,
});
