import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { UpdateCCCDSlice } from './slice';
import type { CccdHistoryEntry } from './types';

const slices = [UpdateCCCDSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      UpdateCCCDMenu: undefined;
      /** With `data` it shows a past update. */
      UpdateCCCD_ScanQR: { data?: CccdHistoryEntry } | undefined;
      UpdateCCCD_Report: undefined;
      HDSD_UpdateCCCDContainer: undefined;
      /** For trying out on a phone what the photos of cards are checked with; nothing leads there. */
      QrPhotoTestScreen: undefined;
      TextRecognitionTestScreen: undefined;
    }
  }
}

/** Keeps the staff's citizen-ID numbers up to date, by the QR code and photos of their cards. */
export const updateCccd: Feature = {
  key: 'account/updateCccd',
  slices,
  routes: {
    UpdateCCCDMenu: () => import('./screens/UpdateCCCDMenu'),
    UpdateCCCD_ScanQR: () => import('./screens/UpdateCCCD_ScanQR'),
    UpdateCCCD_Report: () => import('./screens/UpdateCCCD_Report'),
    HDSD_UpdateCCCDContainer: () => import('./screens/HDSD_UpdateCCCDContainer'),
    QrPhotoTestScreen: () => import('./screens/QrPhotoTestScreen'),
    TextRecognitionTestScreen: () => import('./screens/TextRecognitionTestScreen'),
  },
  functions: [{ name: 'Cập nhật CCCD', screen: 'UpdateCCCDMenu', image: 'iconCCCD' }],
};
