import { main } from '@/config/endpoints';
import { downloadFile } from '@/services/downloadFile';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { DocumentAttachment, InternalDocumentDetail, InternalDocumentItem } from './types';

const Endpoints = {
  DOC_VBNB_LIST: main('vbnb'),
  DOC_VBNB_FILE: main('vbnb/{id}/file'),
  DOC_VBNB_DETAIL: main('vbnb/{id}'),
  DOC_FILE_VBNB: main('vbnb/files/{id}'),
  DOC_SET_READ: main('vbnb/{id}/read'),
};

type Id = number | string;

export const getList = (query: { page: number; search: string }) =>
  request<{ results: InternalDocumentItem[] }>(Endpoints.DOC_VBNB_LIST, 'get', query);

export const getDetail = (id: Id) =>
  request<{ data: InternalDocumentDetail | null; files: DocumentAttachment[] | null }>(
    fillUrl(Endpoints.DOC_VBNB_DETAIL, { id }),
  );

export const setRead = (id: Id) =>
  request<{ badgeNumber: number }>(fillUrl(Endpoints.DOC_SET_READ, { id }), 'put');

/** A summary is a sentence, in which a slash is no folder. */
const nameOf = (text: string) => text.replace(/[\\/]/g, '_');

/** Old attachments have names without an extension: they are PDF files. */
const PDF = { unknownType: 'application/pdf' };

export const getDocumentFile = (id: Id, trichYeu: string) =>
  downloadFile(fillUrl(Endpoints.DOC_VBNB_FILE, { id }), `${nameOf(trichYeu)}.pdf`, PDF);

export const getAttachment = (id: Id, name: string) =>
  downloadFile(fillUrl(Endpoints.DOC_FILE_VBNB, { id }), nameOf(name), PDF);
