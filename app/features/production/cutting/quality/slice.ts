import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const CuttingQualitySlice = featureSlice('CuttingQuality', PREFIX, 'CUTTING_QUALITY', {});
