import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { TrackingEmpReportItem } from './types';

export const TrackingEmployeeSlice = featureSlice('TrackingEmployee', {
  data: emptyPage<TrackingEmpReportItem>(),
  /** The branches that `data` is about; empty until some are chosen. */
  lstMaChiNhanh: '',
});
