import { featureSlice } from '@/store/featureSlice';

export const QCFollowErrorSlice = featureSlice('QCFollowError', {}, { creators: 'Follow' });
export const QCDetailsItemSlice = featureSlice('QCDetailsItem', {}, { creators: 'Details' });
