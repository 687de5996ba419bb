import type { PagedList } from '@/store/pagedList';

import type { KhoPL } from '../types';

export interface BillQuery {
  id_Kho: number;
  search: string;
  /** Only for bills that have tabs by status. */
  status?: number;
}

export interface HeldBills<Bill> {
  bills: PagedList<Bill>;
  listKho: KhoPL[];
}
