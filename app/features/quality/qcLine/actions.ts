import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { QCLineSlice } from './slice';
import type * as T from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).QCLineSagas);

export const { updateQCLineState, showQCLineError } = QCLineSlice.actions;

export const getDSDonViPhongBanQC = action('QC_LINE_GET_UNITS');
export const getDSToMay = action('QC_LINE_GET_TEAMS');

export const getDSMaHang = action(
  'QC_LINE_GET_ITEMS',
  (phongBanID: number, onSuccess: (items: T.MaHangItem[]) => void) => ({ phongBanID, onSuccess }),
);

export const getListErrors = action(
  'QC_LINE_GET_ERRORS',
  (onSuccess: (errors: T.CatalogueError[]) => void) => ({ onSuccess }),
);

export const getAssignedConfig = action(
  'QC_LINE_GET_ASSIGNED',
  (onSuccess: (line: T.AssignedLine | null) => void) => ({ onSuccess }),
);

export const getDSCumInEndLine = action(
  'QC_LINE_GET_CLUSTERS',
  (onSuccess: (clusters: T.CumKCS[]) => void) => ({ onSuccess }),
);

/** Reads something about an item on a line. */
const ofItem = <Reply>(name: string) =>
  action(name, (item: T.SewnItem, onSuccess: (reply: Reply) => void) => ({ ...item, onSuccess }));

export const getSizeAndColor = ofItem<T.SizesAndColors>('QC_LINE_GET_SIZE_COLOR');
export const getDetails = ofItem<T.ChiTietItem[]>('QC_LINE_GET_DETAILS');
export const getTestingError = ofItem<T.TallyEntry[]>('QC_LINE_GET_TESTING_ERRORS');
export const getConfigDanChuyen = ofItem<T.LineSetUp>('QC_LINE_GET_SET_UP');
export const getDSNhanSu = ofItem<T.LineStaff[]>('QC_LINE_GET_STAFF');
export const quantityTesting = ofItem<T.MeasuredQuantity[]>('QC_LINE_GET_MEASURED');

export const getTestingData = action(
  'QC_LINE_GET_TESTING',
  (item: T.SewnItem, loaiKiem: number, onSuccess: (counters: Partial<T.LineCounters> | null) => void) => ({
    ...item,
    loaiKiem,
    onSuccess,
  }),
);

export const loadLuyKeMauCo = action(
  'QC_LINE_GET_CUMULATIVE',
  (
    maHang: number,
    phongBanID: number,
    color: string,
    size: string,
    onFinish: (figures: T.LuyKeMauCo | null) => void,
  ) => ({ maHang, phongBanID, color, size, onFinish }),
);

export const loadConfig = action(
  'QC_LINE_LOAD_CONFIG',
  (onSuccess: (config: T.QCLineConfig | null) => void) => ({ onSuccess }),
);

export const saveConfig = action('QC_LINE_SAVE_CONFIG', (config: T.QCLineConfig, onSuccess?: () => void) => ({
  config,
  onSuccess,
}));

export const clearConfig = action('QC_LINE_CLEAR_CONFIG');

export const loadButtonsConfig = action('QC_LINE_LOAD_BUTTONS', (onSuccess: (buttons: number[]) => void) => ({
  onSuccess,
}));

export const saveButtonsConfig = action('QC_LINE_SAVE_BUTTONS', (buttons: number[]) => ({ buttons }));

const result = <Result extends T.QCResult>(name: string) =>
  action(name, (payload: Result, onSuccess: () => void) => ({ ...payload, onSuccess }));

export const doTestingLineReached = result<T.PassedResult>('QC_LINE_SUBMIT_REACHED');
export const doTestingEmployeesReached = result<T.EmployeesResult>('QC_LINE_SUBMIT_EMPLOYEES');
export const doTestingEndLineError = result<T.ErrorResult>('QC_LINE_SUBMIT_ERROR');
export const doTestingLineRemove = result<T.CancelledResult>('QC_LINE_SUBMIT_CANCEL');

/** Without a part and an error the whole garment is repaired. */
export const doTestingEndLineFix = action(
  'QC_LINE_SUBMIT_FIXED',
  (
    id: number,
    phongBanID: number,
    idChiTiet: number | undefined,
    maLoi: number | undefined,
    onSuccess: () => void,
  ) => ({ id, phongBanID, idChiTiet, maLoi, onSuccess }),
);

export const scanQrCode = action(
  'QC_SCAN_CHECK',
  (
    qrcode: string,
    phongBanID: number | undefined,
    onSuccess: (found: T.ScannedCode) => void,
    onError?: (code: number | string, message: string) => void,
  ) => ({ qrcode, phongBanID, onSuccess, onError }),
);
