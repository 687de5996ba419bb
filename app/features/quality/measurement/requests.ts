import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/sound';

import { Endpoints } from '../endpoints';
import { PREFIX } from '../types';
import {
  checkedPoint,
  type ChecksQuery,
  colourSizeCounts,
  type ColourSizeQuery,
  measuredGarment,
  measuredItem,
} from './types';

const { reads } = requestsOf(PREFIX);

export const loadQCMEData = reads('QC_MEASURE_CHECKS', (query: ChecksQuery) =>
  told([measuredGarment], request(Endpoints.QC_MEASURE_ERROR, 'get', query)),
);

export const loadQCMEDetail = reads('QC_MEASURE_CHECK', (idKiem: number) =>
  told([checkedPoint], request(fillUrl(Endpoints.QC_MEASURE_DETAIL, { idKiem }))),
);

/** The items of a unit that were measured on a day. */
export const getQCMRMaHang = reads('QC_MEASURE_REPORT_ITEMS', (donViID: number, ngay: string) =>
  told([measuredItem], request(Endpoints.QC_MEASURE_ITEMS, 'get', { donViID, ngay })),
);

/** Units can sew the same item. */
export const getQCMRMauCo = reads('QC_MEASURE_REPORT_COLOURS', (query: ColourSizeQuery) =>
  told(colourSizeCounts, request(Endpoints.QC_MEASURE_MAU_CO, 'get', query)),
);
