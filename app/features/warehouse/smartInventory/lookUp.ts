import { request } from '@/services/request';

import { SMART_INVENTORY } from './endpoints';
import type { PackingListItem, TheKhoCuonItem, ViTriKhoItem } from './types';

/** What a scanned code belongs to; empty lists for one that nobody knows. */
export type CodeReply =
  | { type: 'the_kho_cuon'; result: TheKhoCuonItem[] }
  | { type: 'item_detail'; result: PackingListItem[] }
  | { type: 'location'; result: ViTriKhoItem & { id_Kho: number } };

export const scanQRCode = (query: { qr_Code: string }) =>
  request<CodeReply>(`${SMART_INVENTORY}scan-qr-code`, 'get', query);
