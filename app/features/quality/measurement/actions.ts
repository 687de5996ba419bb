import { actionsOf } from '@/store/actions';

import type { QCLineConfig } from '../qcLine/types';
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
