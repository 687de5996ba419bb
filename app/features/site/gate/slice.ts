import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { PREFIX, type TrackingEmpReportItem } from './types';

export const TrackingEmployeeSlice = featureSlice('TrackingEmployee', PREFIX, 'TRACKING_EMPLOYEE', {
  data: emptyPage<TrackingEmpReportItem>(),
  /** The branches that `data` is about; empty until some are chosen. */
  lstMaChiNhanh: '',
});
