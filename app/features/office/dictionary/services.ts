/*
 * Wraps the dictionary's addresses in plain functions; response types are given only as type
 * arguments, so nothing here looks at the shape of a response at run time.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { DictionaryEntry, DictionaryType, DictionaryWord } from './types';

const Endpoints = {
  DIC_LIST: main('dictionary'),
  DIC_DETAIL: main('dictionary/{id}'),
  DIC_TOTAL: main('dictionary/total'),
  DIC_TYPES: main('dictionary/types'),
};

/**
 * Changing and deleting share this address and differ only in the method, just as listing and
 * adding share DIC_LIST.
 */
const urlOf = ({ id_Dictionary }: DictionaryEntry) => fillUrl(Endpoints.DIC_DETAIL, { id: id_Dictionary });

export const getList = (query: { page: number; search: string; idType: number }) =>
  request<{ results: DictionaryEntry[] }>(Endpoints.DIC_LIST, 'get', query);

export const add = (entry: DictionaryWord) =>
  request<{ results: DictionaryEntry }>(Endpoints.DIC_LIST, 'post', entry);

export const edit = (entry: DictionaryEntry) => request(urlOf(entry), 'put', entry);

export const remove = (entry: DictionaryEntry) => request(urlOf(entry), 'delete');

export const getTotal = () => request<{ total: number }>(Endpoints.DIC_TOTAL);

export const getTypes = () => request<{ results: DictionaryType[] }>(Endpoints.DIC_TYPES);
