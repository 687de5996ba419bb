/*
 * Creates the store slices for measuring garments and for their statistics.
 */
import { featureSlice } from '@/store/featureSlice';

export const QCMeasureSlice = featureSlice('QCMeasure', {}, { creators: 'Measurement' });
export const QCMSSlice = featureSlice('QCMS', {});
