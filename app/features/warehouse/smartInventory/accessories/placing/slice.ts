import { featureSlice } from '@/store/featureSlice';

import type { CartonItem } from '../types';

export const BasketSlice = featureSlice(
  'CapNhat_ViTri_',
  {
    /** Cartons that will be put on a location. */
    listCarton: [] as CartonItem[],
    /** IDs of cartons that were sent without getting a response. */
    tried: [] as number[],
  },
  { entered: ({ listCarton, tried }) => ({ listCarton, tried }) },
);

export const updateLocationReceivedDataSuccess = BasketSlice.update;
