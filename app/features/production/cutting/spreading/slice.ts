import { featureSlice } from '@/store/featureSlice';

export const SpreadingSlice = featureSlice('Spreading', {});
export const SpreadingDetailSlice = featureSlice('SpreadingDetail', {});
export const SpreadingFabricSlice = featureSlice('SpreadingFabric', {});
