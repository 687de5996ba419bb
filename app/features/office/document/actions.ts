import { actionsOf } from '@/store/actions';
import type { PagedList } from '@/store/pagedList';

import { VBNB_DATA_UPDATE } from './slice';
import { type DocumentFilter, type InternalDocumentItem, type OpenedFile, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DocumentSagas);

type OnOpened = ((file: OpenedFile) => void) | null;

export const getListVBNoiBo = action(
  'DOCUMENTS_VBNB_GET_LIST',
  (loadMore: boolean = false, onSuccess: ((list: InternalDocumentItem[]) => void) | null = null) => ({
    loadMore,
    onSuccess,
  }),
);

/** Searches anew: page 1 of what the filter asks for. */
export const changeVBNBFilter = action('DOCUMENTS_VBNB_FILTER_CHANGE', (filter: Partial<DocumentFilter>) => ({
  filter,
}));

/** Fields of the filter, of the list, or of both. */
export const updateVBNBData = (
  filter: Partial<DocumentFilter> | null,
  data?: PagedList<InternalDocumentItem>,
) => ({ type: VBNB_DATA_UPDATE, payload: { filter, data } });

export const getFileVBNB = action(
  'DOCUMENTS_VBNB_GET_FILE',
  (id: number, trichYeu: string, onSuccess: OnOpened = null) => ({ id, trichYeu, onSuccess }),
);

export const setReadDocument = action(
  'DOCUMENT_DETAIL_SET_READ',
  (id: number | string, onSuccess?: () => void) => ({ id, onSuccess }),
);

export const showFileInDetail = action(
  'DOCUMENT_DETAIL_GET_FILE',
  (fileId: number, fileName: string, onSuccess: OnOpened = null) => ({ fileId, fileName, onSuccess }),
);
