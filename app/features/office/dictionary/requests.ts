import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { DictionarySlice } from './slice';
import { type DictionaryEntry, dictionaryEntry, dictionaryType, type DictionaryWord, PREFIX } from './types';

const { reads, adds } = requestsOf(PREFIX, DictionarySlice);

export const askEntries = (query: { page: number; search: string; idType: number }) =>
  told({ results: [dictionaryEntry] }, request(Endpoints.DICTIONARY_LIST, 'get', query));

export const askTypes = () => told({ results: [dictionaryType] }, request(Endpoints.DICTIONARY_TYPES));

const editedAt = (id: number) => fillUrl(Endpoints.DICTIONARY_EDIT, { id });
export const editEntry = (entry: DictionaryEntry) => request(editedAt(entry.id_Dictionary), 'put', entry);

export const removeEntry = (entry: DictionaryEntry) =>
  request(fillUrl(Endpoints.DICTIONARY_DELETE, { id: entry.id_Dictionary }), 'delete');

export const onAddDictionary = adds('DIC_ADD', (entry: DictionaryWord) =>
  request<unknown>(Endpoints.DICTIONARY_ADD, 'post', entry),
);

export const onGetTotalDictionary = reads('DIC_GET_TOTAL', () =>
  told({ total: maybe(0) }, request(Endpoints.DICTIONARY_TOTAL)),
);
