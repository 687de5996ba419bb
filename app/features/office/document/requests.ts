import { Endpoints } from '@/config/endpoints';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { DocumentDetailSlice } from './slice';
import { attachment, documentDetail, documentItem, PREFIX } from './types';

type Id = number | string;

export const askDocuments = (query: { page: number; search: string }) =>
  responseAs({ results: [documentItem] }, request(Endpoints.DOC_VBNB_LIST, 'get', query));

/** The request is keyed by ID, so that two open documents can load in parallel. */
export const getDocumentDetail = requestsOf(PREFIX, DocumentDetailSlice).reads(
  'DOCUMENT_DETAIL_GET_DETAILS',
  (id: Id) =>
    responseAs(
      { data: maybe(documentDetail), files: [attachment] },
      request(fillUrl(Endpoints.DOC_VBNB_DETAIL, { id })),
    ),
  { keyOf: id => id },
);

export const markRead = (id: Id) =>
  responseAs({ badgeNumber: 0 }, request(fillUrl(Endpoints.DOC_SET_READ, { id }), 'put'));

/** File names come from the document's summary, so slashes have to be replaced. */
const nameOf = (text: string) => text.replace(/[\\/]/g, '_');

/** Old attachments have names without an extension: they are PDF files. */
const PDF = { unknownType: 'application/pdf' };

export const getDocumentFile = (id: Id, trichYeu: string) =>
  downloadFile(fillUrl(Endpoints.DOC_VBNB_FILE, { id }), `${nameOf(trichYeu)}.pdf`, PDF);

export const getAttachment = (id: Id, name: string) =>
  downloadFile(fillUrl(Endpoints.DOC_FILE_VBNB, { id }), nameOf(name), PDF);
