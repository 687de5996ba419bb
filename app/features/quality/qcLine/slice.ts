import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';
import type { DonViItem, PhongBanItem } from './types';

export const QCLineSlice = featureSlice('QCLine', PREFIX, 'QC_LINE', {
  dsDonVi: [] as DonViItem[],
  dsPhongBan: [] as PhongBanItem[],
  /** The sewing lines of the inspector's own unit. */
  dsToMay: [] as PhongBanItem[],
});

export const QCScanSlice = featureSlice('QCScan', PREFIX, 'QC_SCAN', {});
