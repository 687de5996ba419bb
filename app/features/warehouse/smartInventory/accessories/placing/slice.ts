import { featureSlice } from '@/store/featureSlice';

import type { CartonItem } from '../types';

export const BasketSlice = featureSlice(
  'CapNhat_ViTri_',
  {
    /** The cartons that wait to be put on a location. */
    listCarton: [] as CartonItem[],
    /** Those that went out without an answer, by their ids. */
    tried: [] as number[],
  },
  { entered: ({ listCarton, tried }) => ({ listCarton, tried }) },
);

export const updateLocationReceivedDataSuccess = BasketSlice.update;
