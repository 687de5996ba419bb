import { maybe } from '@/store/told';
import type { Numeric } from '@/utils/numbers';

import { fabricRoll, type TheKhoCuonItem } from '../types';

/** A scanned roll with what is to be issued of it: a text as it was typed, or the number the back end gave. */
export type RollToIssue = TheKhoCuonItem & { color_Code?: string; soLuong_Xuat?: Numeric };

/** A roll that a line could be issued, with what tells how old it is. */
export const suggestedRoll = { ...fabricRoll, soKien: maybe(''), ngay_NhapKho: maybe('') };
export type SuggestedRoll = typeof suggestedRoll;

export interface CodeQuery {
  qr_Code: string;
}

/** Which rolls are suggested for a material. */
export interface SuggestionFilter {
  id_Kho: number;
  id_NPL: number;
  search: string;
}
