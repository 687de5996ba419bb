import type { PagedList } from '@/store/pagedList';

import type { KhoPL } from '../types';

export interface BillQuery {
  id_Kho: number;
  search: string;
  /** Where bills are told apart by it. */
  status?: number;
}

export interface HeldBills<Bill> {
  bills: PagedList<Bill>;
  listKho: KhoPL[];
}
