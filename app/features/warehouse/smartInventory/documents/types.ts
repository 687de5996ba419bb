import { maybe } from '@/services/response/responseAs';
import type { Numeric } from '@/utils/numbers';

import { fabricRoll, type TheKhoCuonItem } from '../types';

/** Scanned roll with the quantity to issue: the back end's number or, once it is edited, a text. */
export type RollToIssue = TheKhoCuonItem & { color_Code?: string; soLuong_Xuat?: Numeric };

/** Roll that is suggested for a line, with the data that tell its age. */
export const suggestedRoll = { ...fabricRoll, soKien: maybe(''), ngay_NhapKho: maybe('') };
export type SuggestedRoll = typeof suggestedRoll;

export interface CodeQuery {
  qr_Code: string;
}

/** Query for the rolls that are suggested for a material. */
export interface SuggestionFilter {
  id_Kho: number;
  id_NPL: number;
  search: string;
}
