/*
 * Registers the maintenance screens with the app: the parameters that each route takes, how its
 * screen is loaded, and which parameter identifies the record it shows.
 */
import type { Feature } from '../../manifest';
import type { MachineName } from '../types';
import type { MaintenanceId } from './types';

/**
 * Merged into the global `App.Routes`, so each route's parameters are typed across the app without
 * an import.
 */
declare global {
  namespace App {
    interface Routes {
      MantainUpdate: { id_TaiSan: number };
      MantainUpdateCreate: { id_TaiSan: number };
      MantainHistory: { id_TaiSan: number };
      MantainHistoryDetail: { id_LichBaoDuong_ChiTiet: number; machine?: MachineName };
      MantainDetailV2: MaintenanceId & { machine?: MachineName };
    }
  }
}

/** Planned maintenance of the machines, in both versions that the back end has. */
export const maintenance: Feature = {
  key: 'device/maintenance',
  routes: {
    // Each screen is a dynamic import, loaded only when its function is called.
    MantainUpdate: () => import('./screens/MantainUpdate'),
    MantainUpdateCreate: () => import('./screens/MantainUpdateCreate'),
    MantainHistory: () => import('./screens/MantainHistory'),
    MantainHistoryDetail: () => import('./screens/MantainHistoryDetail'),
    MantainDetailV2: () => import('./screens/MantainDetailV2'),
  },
  records: {
    // Only the two detail routes show a single record; the others take a machine's `id_TaiSan`.
    MantainHistoryDetail: ({ id_LichBaoDuong_ChiTiet }) => id_LichBaoDuong_ChiTiet,
    MantainDetailV2: ({ id_BaoDuong_CT }) => id_BaoDuong_CT,
  },
};
