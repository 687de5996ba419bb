import type { PickedFile } from '@/platform/filePicker';
import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/update_cccd/';

/** A citizen-ID card as its QR code tells it; the dates are eight digits. */
export interface CccdScanRecord {
  cccd: string;
  /** Number of the older ID card. */
  cmnd: string;
  hoTen: string;
  ngaySinh: string;
  gioiTinh: string;
  diaChi: string;
  ngayCap: string;
}

/** Fields by which the personnel records are searched. */
export interface CccdCheckRequest {
  cccd: string;
  cmnd: string;
  /** Without blanks. */
  hoTen: string;
  /** "DD/MM/YYYY" */
  ngaySinh: string;
  /** Personnel code of the signed-in user, if the card is their own; otherwise empty. */
  maNS: string;
}

/** The number that the found employee has on file; empty where nobody was found. */
export const cccdCheckReply = { SoCMT: '' };
export type CccdCheckReply = typeof cccdCheckReply;

export type CardSide = 'mat_truoc' | 'mat_sau';

/** A photo of one side, and the scanned number that has to stand on it. */
export interface CardPhoto {
  uri: string;
  side: CardSide;
  cccd: string;
}

export interface CccdUpdate extends CccdScanRecord, CccdCheckReply {
  mat_truoc: PickedFile;
  mat_sau: PickedFile;
}

export const cccdHistoryEntry = { idNhanSu: 0, createdAt: '', hoTen: '', diaChi: '', cccd: '', cmnd: '' };
export type CccdHistoryEntry = typeof cccdHistoryEntry;

/** JPEG data in Base64. */
export const cardPhotos = { mat_truoc: maybe(''), mat_sau: maybe('') };
