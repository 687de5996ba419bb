import { loadingSlice } from '@/store/loadingSlice';

import { DISMISS_ERROR, PREFIX } from '../types';

/** Whether a scanned plate is being looked up. */
export const ScanQRCodeSlice = loadingSlice(
  'productScanQRCode',
  `${PREFIX}PRODUCT_SCAN_QRCODE_GET_DATA`,
  {},
  DISMISS_ERROR,
);
