import { featureSlice } from '@/store/featureSlice';

export const QualitySlice = featureSlice('Quality', {});
