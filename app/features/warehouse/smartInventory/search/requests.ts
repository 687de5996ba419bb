import { requestsOf } from '@/store/requests';

import { scanQRCode } from '../lookUp';
import { PREFIX } from '../types';

export const searchInfomationWithQRCode = requestsOf(PREFIX).reads(
  'SEARCH_INFOMATION_WITH_QRCODE',
  scanQRCode,
);
