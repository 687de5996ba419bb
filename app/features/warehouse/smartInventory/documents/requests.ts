import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';

import { fabricRoll, idOfRoll } from '../types';
import * as T from './types';

/** Finds the rolls with a label, each with the quantity that can be issued. */
export const scanToIssueAt = (address: string) => (query: T.CodeQuery) =>
  responseAs(
    { result: [{ ...fabricRoll, color_Code: maybe(''), soLuong_Xuat: maybe(0) }] },
    request(address, 'get', query),
  );

/** Options for `pagesOf`: rolls of a material in a warehouse, the oldest first. */
export const suggestionsAt = (address: string) => ({
  ask: (query: T.SuggestionFilter, page: number) =>
    responseAs({ result: [T.suggestedRoll] }, request(address, 'get', { ...query, page })),
  rowsOf: ({ result }: { result: T.SuggestedRoll[] }) => result,
  idOf: idOfRoll,
});
