export const PREFIX = 'app/features/document/';

/** An internal document as the list shows it. */
export interface InternalDocumentItem {
  id: number;
  soVB?: string | null;
  ngayVB?: string | null;
  loaiVanBan?: string | null;
  trichYeu: string;
  daDoc?: boolean;
}

export interface InternalDocumentDetail {
  soVB: string;
  ngayVB: string;
  loaiVanBan: string;
  nhomVanBan: string;
  noiBanHanh1: string;
  nguoiXuLy: string;
  doKhan: string;
  trichYeu: string;
}

export interface DocumentAttachment {
  id: number;
  /** With its extension. */
  tenTaiLieu: string;
}

export interface DocumentFilter {
  search: string;
}

export interface OpenedFile {
  path: string;
  name: string;
}
