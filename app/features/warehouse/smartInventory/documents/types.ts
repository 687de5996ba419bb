import type { Numeric } from '@/utils/numbers';

import type { TheKhoCuonItem } from '../types';

/** A scanned roll with what is to be issued of it: a text as it was typed, or the number the back end gave. */
export type RollToIssue = TheKhoCuonItem & { soLuong_Xuat?: Numeric };

export interface CodeQuery {
  qr_Code: string;
}

/** Which rolls are suggested for a material. */
export interface SuggestionFilter {
  id_Kho: number;
  id_NPL: number;
  search: string;
}
