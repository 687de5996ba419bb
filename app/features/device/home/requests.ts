/*
 * Asks the back end for the machines that carry a scanned tag. The reply is read as a list shaped
 * after `deviceItem`, from which QrCodeScan opens the first.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { DeviceSlice } from '../slice';
import { deviceItem, PREFIX } from '../types';

const { reads } = requestsOf(PREFIX, DeviceSlice);

/** The machines with this tag: none, one or several. */
export const qrCodeScanned = reads('QRCODE_SCANNED', (soThe_TaiSan: string) =>
  responseAs({ result: [deviceItem] }, request(`${Endpoints.DEVICE}taisan`, 'get', { soThe_TaiSan })),
);
