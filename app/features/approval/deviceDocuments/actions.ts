import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { DeviceFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DeviceTransferSagas);

const list = (name: string) =>
  action(name, (param: DeviceFilter, loadMore: boolean) => ({ param, loadMore }));
export const getListDeviceTransfer = list('GET_LIST_DEVICE_TRANSFER');
export const getListDeviceExportBill = list('GET_LIST_DEVICE_EXPORT_BILL');
