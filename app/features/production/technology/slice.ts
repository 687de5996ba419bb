import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from './types';

export const TechnologySlice = featureSlice('Technology', PREFIX, 'TECHNOLOGY', {});
