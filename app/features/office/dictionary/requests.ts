import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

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

/** The number of a term, by how it was sent. */
async function idOfTerm({ engWord, vnWord, idTypeOfDic }: DictionaryWord) {
  const { data } = await askEntries({ page: 1, search: engWord, idType: idTypeOfDic });
  return data.results.find(held => held.engWord === engWord && held.vnWord === vnWord)?.id_Dictionary;
}

export const onAddDictionary = adds('DIC_ADD', (entry: DictionaryWord) =>
  request<unknown>(Endpoints.DICTIONARY_ADD, 'post', entry, {
    asChange: async (_, __, first: DictionaryWord) => {
      const id = (await idOfTerm(first)) ?? (await idOfTerm(entry));
      return id ? { url: editedAt(id), method: 'put', data: { ...entry, id_Dictionary: id } } : undefined;
    },
  }),
);

export const onGetTotalDictionary = reads('DIC_GET_TOTAL', () =>
  told({ total: 0 }, request(Endpoints.DICTIONARY_TOTAL)),
);
