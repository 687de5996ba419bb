import { main } from '@/config/endpoints';

/** Of the whole area: its reports read what the inspections of the lines have stored. */
export const Endpoints = {
  QC_DS_DV_PB: main('qc/units'),
  QC_DS_TO_MAY: main('qc/teams'),
  QC_DS_MA_HANG: main('qc/items'),
  QC_DS_NHAN_SU: main('qc/staff'),
  QC_ERRORS: main('qc/errors'),
  QC_TESTING: main('qc/testing'),
  QC_TESTING_ERRORS: main('qc/testing/errors'),
  QC_LINE_ASSIGNED: main('qc/line/assigned'),
  QC_LINE_CUM_IN_END: main('qc/line/clusters'),
  QC_LINE_CONFIG: main('qc/line/config'),
  QC_LINE_MAU_CO_LK: main('qc/line/cumulative'),
  QC_LINE_SCAN_QR_CODE: main('qc/line/scan'),
  QC_LINE_REACHED: main('qc/line/reached'),
  QC_LINE_EMPLOYEES_REACHED: main('qc/line/employees-reached'),
  QC_LINE_ERROR: main('qc/line/error'),
  QC_LINE_CANCEL: main('qc/line/cancel'),
  QC_LINE_FIXED: main('qc/line/fixed'),
  QC_MEASURE_DA_KIEM: main('qc/measure/quantities'),
  DS_SIZE_COLOR: main('qc/items/sizes-colours'),
  DS_DETAILS: main('qc/items/details'),
};
