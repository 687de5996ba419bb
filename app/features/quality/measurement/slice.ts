import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const QCMeasureSlice = featureSlice('Measurement', PREFIX, 'QC_MEASURE', {});
export const QCMSSlice = featureSlice('QCMS', PREFIX, 'QC_MEASURE_STATISTIC', {});
