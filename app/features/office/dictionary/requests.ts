/*
 * Makes the dictionary's calls to the server. Lists and the total go through responseAs with a
 * sample of the expected shape, while writes use request directly. Adding and counting become
 * actions right here; the other calls are plain functions that sagas.ts runs.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { DictionarySlice } from './slice';
import { type DictionaryEntry, dictionaryEntry, dictionaryType, type DictionaryWord, PREFIX } from './types';

const { reads, creates } = requestsOf(PREFIX, DictionarySlice);

export const askEntries = (query: { page: number; search: string; idType: number }) =>
  responseAs({ results: [dictionaryEntry] }, request(Endpoints.DICTIONARY_LIST, 'get', query));

export const askTypes = () => responseAs({ results: [dictionaryType] }, request(Endpoints.DICTIONARY_TYPES));

const editedAt = (id: number) => fillUrl(Endpoints.DICTIONARY_EDIT, { id });
/**
 * The whole entry is sent, so an outdated field would be sent too; sagas.ts merges newer versions
 * before it calls this.
 */
export const editEntry = (entry: DictionaryEntry) => request(editedAt(entry.id_Dictionary), 'put', entry);

export const removeEntry = (entry: DictionaryEntry) =>
  request(fillUrl(Endpoints.DICTIONARY_DELETE, { id: entry.id_Dictionary }), 'delete');

export const onAddDictionary = creates('DIC_ADD', (entry: DictionaryWord) =>
  request<unknown>(Endpoints.DICTIONARY_ADD, 'post', entry),
);

/**
 * The total may be missing from the response, and the screen then says that it isn't known.
 */
export const onGetTotalDictionary = reads('DIC_GET_TOTAL', () =>
  responseAs({ total: maybe(0) }, request(Endpoints.DICTIONARY_TOTAL)),
);
