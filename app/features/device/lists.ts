import { actionsOf } from '@/store/actions';

import { PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DeviceSaga);

const pageOf = <Query extends object>(name: string) =>
  action(name, (query: Query, loadMore: boolean) => ({ query, loadMore }));

interface OfMachine {
  id_TaiSan: number;
}

export const getDeviceErrorHistory = pageOf<OfMachine>('GET_DEVICE_ERROR_HISTORY');
export const getListRepairHistory = pageOf<OfMachine & { trangThai: number }>('GET_LIST_REPAIR_HISTORY');
export const getDeviceMantainHistory = pageOf<OfMachine>('GET_DEVICE_MANTAIN_HISTORY');
export const getListMantainVersionSecond = pageOf<OfMachine>('GET_LIST_MANTAIN_VERSION_SECOND');
/** The catalogue of spare parts. */
export const getListPhuTungCreate = pageOf<{ search: string }>('GET_LIST_PHU_TUNG_CREATE');
