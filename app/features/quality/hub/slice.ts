import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const QualitySlice = featureSlice('Quality', PREFIX, 'QUALITY', {});
