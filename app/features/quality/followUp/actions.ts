import { actionsOf } from '@/store/actions';

import type { DonViItem, PhongBanItem } from '../qcLine/types';
import { PREFIX } from '../types';
import type { ErrorHistoryItem, ItemDetail } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).FollowUpSagas);

type OnErrors = (errors: ErrorHistoryItem[]) => void;

export const getDonViData = action(
  'QC_FOLLOW_UNIT',
  (donViID: number, date: string, onSuccess: OnErrors) => ({ donViID, date, onSuccess }),
);

export const getPhongBanData = action(
  'QC_FOLLOW_LINE',
  (phongBanID: number, date: string, onSuccess: OnErrors) => ({ phongBanID, date, onSuccess }),
);

export const getDSDonViForDetails = action(
  'QC_DETAILS_UNITS',
  (onSuccess: (units: DonViItem[], lines: PhongBanItem[]) => void) => ({ onSuccess }),
);

export const getDSToMayForDetails = action(
  'QC_DETAILS_LINES',
  (donViID: number | undefined, onSuccess: (lines: PhongBanItem[]) => void) => ({ donViID, onSuccess }),
);

export const getDSChiTiet = action(
  'QC_DETAILS_OF_LINE',
  (phongBanID: number, onSuccess: (details: ItemDetail[]) => void) => ({ phongBanID, onSuccess }),
);
