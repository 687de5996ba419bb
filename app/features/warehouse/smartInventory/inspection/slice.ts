/*
 * Holds the state shared by the inspection screens: warehouses, paged reports, and the last opened
 * report with its rolls. The opened report starts as an empty object, so it has no id to match.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { KhoItem, PackingListItem } from '../types';
import type { GiamDinhNPLDetail, GiamDinhNPLItem } from './types';

export const InspectionSlice = featureSlice('Inspection', {
  listKho: [] as KhoItem[],
  listGiamDinhNPL: emptyPage<GiamDinhNPLItem>(),
  /** Report that was opened last, and its rolls. */
  giamDinhNPL: {} as Partial<GiamDinhNPLDetail>,
  listItemDetail: [] as PackingListItem[],
});

export const { updateInspectionState } = InspectionSlice.actions;
