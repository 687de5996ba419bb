import { featureSlice } from '@/store/featureSlice';

import type { DonViItem, PhongBanItem } from './types';

export const QCLineSlice = featureSlice('QCLine', {
  dsDonVi: [] as DonViItem[],
  dsPhongBan: [] as PhongBanItem[],
  /** The sewing lines of the inspector's own unit. */
  dsToMay: [] as PhongBanItem[],
});

export const QCScanSlice = featureSlice('QCScan', {});
