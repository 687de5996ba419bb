import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import type { ErrorHistoryItem, ItemDetail } from './types';

/** The errors of one day, "DD/MM/YYYY". */
export const getErrorsOfUnit = (donViID: number, date: string) =>
  request<ErrorHistoryItem[]>(Endpoints.QC_HISTORY_ERROR_DV, 'get', { donViID, tuNgay: date, denNgay: date });

export const getErrorsOfLine = (phongBanID: number, date: string) =>
  request<ErrorHistoryItem[]>(Endpoints.QC_HISTORY_ERROR_PB, 'get', {
    phongBanID,
    tuNgay: date,
    denNgay: date,
  });

export const getDetails = (phongBanID: number) =>
  request<ItemDetail[]>(Endpoints.QC_DETAILS_ITEM, 'get', { phongBanID });
