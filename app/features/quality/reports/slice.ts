/*
 * Creates a store slice for each of three report screens, to which their reads are tied.
 */
import { featureSlice } from '@/store/featureSlice';

export const QCDashboardSlice = featureSlice('QCDashboard', {}, { creators: 'Dashboard' });
export const QCEndLineDVSlice = featureSlice('QCEndLineDV', {}, { creators: 'EndLineDV' });
export const QCLineAllSlice = featureSlice('QCLineAll', {}, { creators: 'LineAll' });
