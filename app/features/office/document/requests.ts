import { main } from '@/config/endpoints';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

import { DocumentDetailSlice } from './slice';
import { attachment, documentDetail, documentItem, PREFIX } from './types';

type Id = number | string;

const DOCUMENTS = main('vbnb');
const one = (id: Id, of = '') => fillUrl(`${DOCUMENTS}/{id}${of}`, { id });

export const askDocuments = (query: { page: number; search: string }) =>
  told({ results: [documentItem] }, request(DOCUMENTS, 'get', query));

/** Two open documents load side by side. */
export const getDocumentDetail = requestsOf(PREFIX, DocumentDetailSlice).reads(
  'DOCUMENT_DETAIL_GET_DETAILS',
  (id: Id) => told({ data: maybe(documentDetail), files: [attachment] }, request(one(id))),
  { per: id => id },
);

export const markRead = (id: Id) => told({ badgeNumber: 0 }, request(one(id, '/read'), 'put'));

/** A summary is a sentence, in which a slash is no folder. */
const nameOf = (text: string) => text.replace(/[\\/]/g, '_');

/** Old attachments have names without an extension: they are PDF files. */
const PDF = { unknownType: 'application/pdf' };

export const getDocumentFile = (id: Id, trichYeu: string) =>
  downloadFile(one(id, '/file'), `${nameOf(trichYeu)}.pdf`, PDF);

export const getAttachment = (id: Id, name: string) =>
  downloadFile(fillUrl(main('vbnb/files/{id}'), { id }), nameOf(name), PDF);
