import { featureSlice } from '@/store/featureSlice';

export const CuttingQualitySlice = featureSlice('CuttingQuality', {});
