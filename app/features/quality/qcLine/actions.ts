import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { LuyKeMauCo, QCLineConfig } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).QCLineSagas);

export const getDSDonViPhongBanQC = action('QC_LINE_GET_UNITS');
export const getDSToMay = action('QC_LINE_GET_TEAMS');

export const loadLuyKeMauCo = action(
  'QC_LINE_GET_CUMULATIVE',
  (
    maHang: number,
    phongBanID: number,
    color: string,
    size: string,
    onFinish: (figures: LuyKeMauCo | null) => void,
  ) => ({ maHang, phongBanID, color, size, onFinish }),
);

export const loadConfig = action(
  'QC_LINE_LOAD_CONFIG',
  (onSuccess: (config: QCLineConfig | null) => void) => ({
    onSuccess,
  }),
);

export const saveConfig = action('QC_LINE_SAVE_CONFIG', (config: QCLineConfig, onSuccess?: () => void) => ({
  config,
  onSuccess,
}));

export const clearConfig = action('QC_LINE_CLEAR_CONFIG');

export const loadButtonsConfig = action('QC_LINE_LOAD_BUTTONS', (onSuccess: (buttons: number[]) => void) => ({
  onSuccess,
}));

export const saveButtonsConfig = action('QC_LINE_SAVE_BUTTONS', (buttons: number[]) => ({ buttons }));
