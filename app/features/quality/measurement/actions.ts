import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { MeasuredItem } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).MeasurementSagas);

export const getQCMRFile = action(
  'QC_MEASURE_REPORT_EXPORT',
  (
    item: MeasuredItem,
    donViID: number,
    ngay: string,
    loaiKiem: number,
    onSuccess?: (path: string) => void,
  ) => ({ item, donViID, ngay, loaiKiem, onSuccess }),
);
