import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/document/';

/** An internal document as the list shows it. */
export const documentItem = {
  id: 0,
  soVB: maybe(''),
  ngayVB: maybe(''),
  loaiVanBan: maybe(''),
  trichYeu: '',
};
export type InternalDocumentItem = typeof documentItem;

export const documentDetail = {
  soVB: maybe(''),
  ngayVB: '',
  loaiVanBan: maybe(''),
  nhomVanBan: maybe(''),
  noiBanHanh1: maybe(''),
  nguoiXuLy: maybe(''),
  doKhan: maybe(''),
  trichYeu: '',
};

/** Its name has the extension. */
export const attachment = { id: 0, tenTaiLieu: '' };
export type DocumentAttachment = typeof attachment;

export interface DocumentFilter {
  search: string;
}

export interface OpenedFile {
  path: string;
  name: string;
}
