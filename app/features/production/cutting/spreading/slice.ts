import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const SpreadingSlice = featureSlice('Spreading', PREFIX, 'SPREADING', {});
export const SpreadingDetailSlice = featureSlice('SpreadingDetail', PREFIX, 'SPREADING_DETAIL', {});
export const SpreadingFabricSlice = featureSlice('SpreadingFabric', PREFIX, 'SPREADING_FABRIC', {});
