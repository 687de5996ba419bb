import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from '../types';

export const QCDashboardSlice = featureSlice('Dashboard', PREFIX, 'QC_DASHBOARD', {});
export const QCEndLineDVSlice = featureSlice('EndLineDV', PREFIX, 'QC_END_LINE_DV', {});
export const QCLineAllSlice = featureSlice('LineAll', PREFIX, 'QC_LINE_ALL', {});
