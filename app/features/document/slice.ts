import { featureSlice } from '@/store/featureSlice';
import { emptyPage, type PagedList } from '@/store/pagedList';

import {
  type DocumentAttachment,
  type DocumentFilter,
  type InternalDocumentDetail,
  type InternalDocumentItem,
  PREFIX,
} from './types';

export const TAB_CHANGE = `${PREFIX}DOCUMENTS_TAB_CHANGE`;
export const VBNB_DATA_UPDATE = `${PREFIX}DOCUMENTS_VBNB_DATA_UPDATE`;
export const VBDEN_DATA_UPDATE = `${PREFIX}DOCUMENTS_VBDEN_DATA_UPDATE`;

const nothing = {
  /** Which of the two lists is looked at: the company's own documents, or those from outside. */
  tabIndex: 0,
  filter: { noibo: { search: '' }, den: { search: '' } },
  vbnb: emptyPage<InternalDocumentItem>(),
  vbden: emptyPage<InternalDocumentItem>(),
};

interface ListUpdate {
  payload: {
    filter: Partial<DocumentFilter> | null;
    data?: Partial<PagedList<InternalDocumentItem>>;
  };
}

/** Puts fields into the filter of a list, and into the list itself. */
const intoList =
  (list: 'vbnb' | 'vbden', key: keyof typeof nothing.filter) =>
  <S extends typeof nothing>(state: S, { payload: { filter, data } }: ListUpdate): S => ({
    ...state,
    filter: filter ? { ...state.filter, [key]: { ...state.filter[key], ...filter } } : state.filter,
    [list]: data ? { ...state[list], ...data } : state[list],
  });

export const DocumentsSlice = featureSlice('Documents', PREFIX, 'DOCUMENTS', nothing, {
  handlers: {
    [TAB_CHANGE]: (state, { payload }) => ({ ...state, tabIndex: payload.index }),
    [VBNB_DATA_UPDATE]: intoList('vbnb', 'noibo'),
    [VBDEN_DATA_UPDATE]: intoList('vbden', 'den'),
  },
});

export const DocumentDetailSlice = featureSlice('DocumentDetail', PREFIX, 'DOCUMENT_DETAIL', {
  detail: null as InternalDocumentDetail | null,
  files: [] as DocumentAttachment[],
});
