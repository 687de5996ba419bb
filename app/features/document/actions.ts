/*
 * Builds the actions for the document lists and for a document's details. Those made by action are
 * tied to the sagas, while changeTab and dataUpdate return plain objects whose types come from the
 * slice. The VBNB and VBDen lists have the same three creators each, made by shared factories, so
 * that their payloads stay alike.
 */
import { actionsOf } from '@/store/actions';
import type { PagedList } from '@/store/pagedList';

import {
  DocumentDetailSlice,
  DocumentsSlice,
  TAB_CHANGE,
  VBDEN_DATA_UPDATE,
  VBNB_DATA_UPDATE,
} from './slice';
import {
  type DocumentAttachment,
  type DocumentFilter,
  type InternalDocumentDetail,
  type InternalDocumentItem,
  type OpenedFile,
  PREFIX,
} from './types';

/**
 * The sagas are imported when this function is called, not when the module loads, so importing an
 * action doesn't pull them in.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).DocumentSagas);

export const { updateDocumentsState, showDocumentsError, dismissDocumentsMessage } = DocumentsSlice.actions;
export const { updateDocumentDetailState, showDocumentDetailError, dismissDocumentDetailMessage } =
  DocumentDetailSlice.actions;

type OnOpened = ((file: OpenedFile) => void) | null;

export const changeTab = (index: number) => ({ type: TAB_CHANGE, payload: { index } });

/**
 * A call without arguments gives loadMore false and a null callback. The callback travels in the
 * payload, so whoever handles the action has to check for null before calling it.
 */
const listLoad = (name: string) =>
  action(
    name,
    (loadMore: boolean = false, onSuccess: ((list: InternalDocumentItem[]) => void) | null = null) => ({
      loadMore,
      onSuccess,
    }),
  );

/** Searches anew: page 1 of what the filter asks for. */
const filterChange = (name: string) => action(name, (filter: Partial<DocumentFilter>) => ({ filter }));

/** Fields of the filter, of the list, or of both. */
const dataUpdate =
  (type: string) =>
  (filter: Partial<DocumentFilter> | null, data?: Partial<PagedList<InternalDocumentItem>>) => ({
    type,
    payload: { filter, data },
  });

export const getListVBNoiBo = listLoad('DOCUMENTS_VBNB_GET_LIST');
export const changeVBNBFilter = filterChange('DOCUMENTS_VBNB_FILTER_CHANGE');
/**
 * With null as the filter, the payload carries list fields alone; with a single argument, its data
 * is undefined.
 */
export const updateVBNBData = dataUpdate(VBNB_DATA_UPDATE);

export const getListVBDen = listLoad('DOCUMENTS_VBDEN_GET_LIST');
export const changeVBDenFilter = filterChange('DOCUMENTS_VBDEN_FILTER_CHANGE');
export const updateVBDenData = dataUpdate(VBDEN_DATA_UPDATE);

export const getFileVBNB = action(
  'DOCUMENTS_VBNB_GET_FILE',
  (id: number, trichYeu: string, onSuccess: OnOpened = null) => ({ id, trichYeu, onSuccess }),
);

/**
 * The callback may be given null in place of the detail, so it has to check before reading fields.
 * The attachments come as an argument of their own.
 */
export const getDocumentDetail = action(
  'DOCUMENT_DETAIL_GET_DETAILS',
  (
    id: number | string,
    onSuccess?: (detail: InternalDocumentDetail | null, files: readonly DocumentAttachment[]) => void,
  ) => ({ id, onSuccess }),
);

export const setReadDocument = action(
  'DOCUMENT_DETAIL_SET_READ',
  (id: number | string, onSuccess?: () => void) => ({ id, onSuccess }),
);

export const showFileInDetail = action(
  'DOCUMENT_DETAIL_GET_FILE',
  (fileId: number, fileName: string, onSuccess: OnOpened = null) => ({ fileId, fileName, onSuccess }),
);
