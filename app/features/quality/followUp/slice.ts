import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const QCFollowErrorSlice = featureSlice('Follow', PREFIX, 'QC_FOLLOW_ERROR', {});
export const QCDetailsItemSlice = featureSlice('Details', PREFIX, 'QC_DETAILS_ITEM', {});
