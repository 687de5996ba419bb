import { actionsOf } from '@/store/actions';

import type { DonViItem, QCLineConfig } from '../qcLine/types';
import { PREFIX } from '../types';
import { QCMeasureSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).MeasurementSagas);

export const { showMeasurementError, dismissMeasurementMessage } = QCMeasureSlice.actions;

export const getListViTriDo = action(
  'QC_MEASURE_POINTS',
  (
    phongBanID: number,
    maHang: number,
    size: string | undefined,
    onSuccess: (points: T.PointOfMeasure[]) => void,
  ) => ({ phongBanID, danChuyenID: maHang, tenCo: size, onSuccess }),
);

/** Sends the points of a garment that were measured. */
const submit = (name: string) =>
  action(
    name,
    (
      phongBanID: number,
      maHang: number,
      size: string | undefined,
      color: string | undefined,
      qcType: number,
      cumKCS: QCLineConfig['cumKCS'],
      values: T.MeasurePoint[],
      onSuccess: () => void,
    ) => ({ ...{ phongBanID, maHang, size, color, qcType, cumKCS, values }, onSuccess }),
  );

export const submitMeasurement = submit('QC_MEASURE_SUBMIT');
/** With the photos as files. */
export const submitMeasurementForm = submit('QC_MEASURE_SUBMIT_FORM');

export const loadThongKe = action(
  'QC_MEASURE_STATISTICS',
  (query: T.StatisticsQuery, onSuccess: (items: T.MeasuredItemCount[]) => void) => ({ ...query, onSuccess }),
);

export const loadQCMEData = action(
  'QC_MEASURE_CHECKS',
  (params: T.ChecksQuery, onSuccess: (garments: T.MeasuredGarment[]) => void) => ({ params, onSuccess }),
);

/** Answers with null where it can't be loaded. */
export const loadQCMEDetail = action(
  'QC_MEASURE_CHECK',
  (idKiem: number, onDone: (points: T.CheckedPoint[] | null) => void, params?: object) => ({
    ...{ idKiem, params },
    onDone,
  }),
);

export const getQCMRDonViPhongBan = action(
  'QC_MEASURE_REPORT_UNITS',
  (onSuccess: (units: DonViItem[]) => void) => ({ onSuccess }),
);

export const getQCMRMaHang = action(
  'QC_MEASURE_REPORT_ITEMS',
  (donViID: number, ngay: string, onSuccess: (items: T.MeasuredItem[]) => void) => ({
    ...{ donViID, ngay },
    onSuccess,
  }),
);

/** Answers with empty lists where they can't be loaded. */
export const getQCMRMauCo = action(
  'QC_MEASURE_REPORT_COLOURS',
  (maHang: string, ngay: string, loaiKiem: number, onSuccess: (counts: T.ColourSizeCounts) => void) => ({
    ...{ maHang, ngay, loaiKiem },
    onSuccess,
  }),
);

export const getQCMRFile = action(
  'QC_MEASURE_REPORT_EXPORT',
  (
    item: T.MeasuredItem,
    donViID: number,
    ngay: string,
    loaiKiem: number,
    onSuccess?: (path: string) => void,
  ) => ({ ...{ item, donViID, ngay, loaiKiem }, onSuccess }),
);
