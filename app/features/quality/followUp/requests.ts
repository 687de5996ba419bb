import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { askTeams, askUnits } from '../qcLine/requests';
import { PREFIX } from '../types';
import { QCDetailsItemSlice, QCFollowErrorSlice } from './slice';
import { foundError, itemPart } from './types';

const errors = requestsOf(PREFIX, QCFollowErrorSlice);
const details = requestsOf(PREFIX, QCDetailsItemSlice);

/** The errors of a day, "DD/MM/YYYY". */
export const getDonViData = errors.reads('QC_FOLLOW_UNIT', (donViID: number, date: string) =>
  responseAs(
    [foundError],
    request(Endpoints.QC_HISTORY_ERROR_DV, 'get', { donViID, tuNgay: date, denNgay: date }),
  ),
);

export const getPhongBanData = errors.reads('QC_FOLLOW_LINE', (phongBanID: number, date: string) =>
  responseAs(
    [foundError],
    request(Endpoints.QC_HISTORY_ERROR_PB, 'get', { phongBanID, tuNgay: date, denNgay: date }),
  ),
);

export const getDSDonViForDetails = details.reads('QC_DETAILS_UNITS', askUnits);
export const getDSToMayForDetails = details.reads('QC_DETAILS_LINES', askTeams);

export const getDSChiTiet = details.reads('QC_DETAILS_OF_LINE', (phongBanID: number) =>
  responseAs([itemPart], request(Endpoints.QC_DETAILS_ITEM, 'get', { phongBanID })),
);
