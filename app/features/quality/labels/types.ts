import type { CroppedPhoto } from '@/platform/filePicker';
import { maybe } from '@/services/response/responseAs';

/** A text on a photo, with its place in pixels. */
export const readBlock = { text: '', rect: { left: 0, top: 0, width: 0, height: 0 } };
type ReadBlock = typeof readBlock;
export type TextRect = ReadBlock['rect'];

export interface TextDiff {
  /** The words of the sample that the label lacks or spells otherwise. */
  listWords: string[];
  /** As long as the number of characters by which the two texts differ. */
  difText: string;
}

export interface TextBlock extends ReadBlock {
  /** Set in blocks of the sample whose text differs on the label. */
  showError?: boolean;
  /** Empty where nothing on the label resembles the block. */
  textDiff?: TextDiff | '';
}

/** What the back end has read on a photo. */
export interface RecognizedText {
  /** The first block contains the whole text, the others its parts with their positions. */
  blocks: TextBlock[];
}

export interface LayoutMacShot {
  id: string;
  image: CroppedPhoto;
  text: RecognizedText;
  /** When it was read. */
  time: string;
}

/**
 * Comparison of a label with the sample. Photo and text are the sample's, with the differences marked; those of
 * the label are in `fileMediaLayout`.
 */
export interface LayoutMacCheck extends LayoutMacShot {
  /** Percentage of the sample's text that the label has. */
  percent: string;
  fileMediaLayout: LayoutMacShot;
  textError: string;
}

/** A photo of a session, as it is stored. */
export interface LayoutMacRecord {
  /** ID of the photo. */
  id: string;
  file: CroppedPhoto | null;
  tenMau: string;
  session_id: number;
  isMau: boolean;
  noiDung: RecognizedText;
  percent: string;
  textError: string;
}

export const labelReportRow = { tenDonViCha: '', madonvi: '', avgPercent: maybe(0), soLanKiem: 0 };
export type LabelReportRow = typeof labelReportRow;

export const labelReportDetail = {
  maNS: '',
  hoTen: '',
  createdAt: '',
  percentCorrect: '',
  textError: '',
};
export type LabelReportDetail = typeof labelReportDetail;

export interface LabelReportQuery {
  /** A branch's unit code; empty for all. */
  lst_dv: string;
  from: string;
  to: string;
}
