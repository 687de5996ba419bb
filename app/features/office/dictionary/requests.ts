import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { DictionarySlice } from './slice';
import { type DictionaryEntry, dictionaryEntry, dictionaryType, type DictionaryWord, PREFIX } from './types';

const DICTIONARY = main('dictionary');
const { reads, adds } = requestsOf(PREFIX, DictionarySlice);

const one = ({ id_Dictionary }: DictionaryEntry) => fillUrl(`${DICTIONARY}/{id}`, { id: id_Dictionary });

export const askEntries = (query: { page: number; search: string; idType: number }) =>
  told({ results: [dictionaryEntry] }, request(DICTIONARY, 'get', query));

export const askTypes = () => told({ results: [dictionaryType] }, request(main('dictionary/types')));

export const editEntry = (entry: DictionaryEntry) => request(one(entry), 'put', entry);

export const removeEntry = (entry: DictionaryEntry) => request(one(entry), 'delete');

export const onAddDictionary = adds('DIC_ADD', (entry: DictionaryWord) =>
  request<unknown>(DICTIONARY, 'post', entry),
);

export const onGetTotalDictionary = reads('DIC_GET_TOTAL', () =>
  told({ total: 0 }, request(main('dictionary/total'))),
);
