import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from './types';

export const PreFinal_FinalSlice = featureSlice('PreFinal_Final', PREFIX, 'PRE_FINAL_FINAL', {});
