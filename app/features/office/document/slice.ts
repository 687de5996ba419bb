import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type InternalDocumentItem, PREFIX } from './types';

export const VBNB_DATA_UPDATE = `${PREFIX}DOCUMENTS_VBNB_DATA_UPDATE`;

export const DocumentsSlice = featureSlice(
  'Documents',
  { filter: { noibo: { search: '' } }, vbnb: emptyPage<InternalDocumentItem>() },
  {
    handlers: {
      [VBNB_DATA_UPDATE]: (state, { payload: { filter, data } }) => ({
        ...state,
        filter: filter ? { ...state.filter, noibo: { ...state.filter.noibo, ...filter } } : state.filter,
        vbnb: data ?? state.vbnb,
      }),
    },
  },
);

export const DocumentDetailSlice = featureSlice('DocumentDetail', {});
