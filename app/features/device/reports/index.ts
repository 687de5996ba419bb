/*
 * Registers the device reports with the app: their state, screens, menu entries and the
 * notifications that lead to them. The global declarations give the types of the state and of each
 * route's params, while the feature object holds the matching values. Menu entries, functions and
 * notifications refer to screens by route name, so renaming a route means changing it in all of
 * these places.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { texts } from '../../report/texts';
import type { DemandQuery, UseQuery } from './requests';
import { ReportDeviceSlice } from './slice';
import type { BranchMachines, PlacedMachine, PlaceMachines } from './types';

/**
 * Used twice: as a value in the feature, and through `typeof` for the type of the state, so a
 * slice added here reaches both.
 */
const slices = [ReportDeviceSlice];

/**
 * Merged into the app's global types, which is why the params of these routes can be looked up by
 * name, as in `useParams<'DeviceUsedDetail'>()`.
 */
declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      ReportTongHopViTri: undefined;
      ReportListViTri: BranchMachines;
      /**
       * Both levels are needed, as the path of `getListReportDevice` takes the branch and the
       * place.
       */
      ReportListNhomThietBi: PlaceMachines & BranchMachines;
      /**
       * The machines themselves are passed, not an id to load them by.
       */
      ReportListThietBi: { listThietBi: PlacedMachine[] };
      ReportDeviceUsed: undefined;
      /**
       * The params are the query itself, so the screen hands them to its request unchanged.
       */
      DeviceUsedDetail: UseQuery;
      DeviceDemandDetail: DemandQuery;
      MantainCalendar: undefined;
      YeuCau_SuaChua: undefined;
      CanBaoDuong: undefined;
      TongHopSuaChua: undefined;
      ReportTransfer: undefined;
      ChiPhiPhuTung: undefined;
      ReportSucChuaKho: undefined;
      ReportSuDungMMTB: undefined;
    }
  }
}

/** Reports on the machines of the branches: where they are, their maintenance and repairs, and what they cost. */
export const reports: Feature = {
  key: 'device/reports',
  slices,
  routes: {
    // Each entry is a function around a dynamic import, so a screen's module is loaded when the
    // function is called, not together with this one.
    ReportTongHopViTri: () => import('./screens/ReportTongHopViTri'),
    ReportListViTri: () => import('./screens/ReportListViTri'),
    ReportListNhomThietBi: () => import('./screens/ReportListNhomThietBi'),
    ReportListThietBi: () => import('./screens/ReportListThietBi'),
    ReportDeviceUsed: () => import('./screens/ReportDeviceUsed'),
    DeviceUsedDetail: () => import('./screens/DeviceUsedDetail'),
    DeviceDemandDetail: () => import('./screens/DeviceDemandDetail'),
    MantainCalendar: () => import('./screens/MantainCalendar'),
    YeuCau_SuaChua: () => import('./screens/YeuCau_SuaChua'),
    CanBaoDuong: () => import('./screens/CanBaoDuong'),
    TongHopSuaChua: () => import('./screens/TongHopSuaChua'),
    ReportTransfer: () => import('./screens/ReportTransfer'),
    ChiPhiPhuTung: () => import('./screens/ChiPhiPhuTung'),
    ReportSucChuaKho: () => import('./screens/ReportSucChuaKho'),
    ReportSuDungMMTB: () => import('./screens/ReportSuDungMMTB'),
  },
  functions: [{ name: texts.suDungMMTB, screen: 'ReportSuDungMMTB', image: 'iconReport' }],
  menus: {
    LocationDevice: [
      { place: 2, label: 'Yêu cầu sửa chữa', iconName: 'construct-outline', screen: 'YeuCau_SuaChua' },
      { place: 3, label: 'Lịch bảo dưỡng', iconName: 'calendar-outline', screen: 'MantainCalendar' },
      { place: 4, label: 'Báo cáo tổng hợp vị trí', iconName: 'map-outline', screen: 'ReportTongHopViTri' },
      { place: 5, label: 'Báo cáo kế hoạch SDTB', iconName: 'pie-chart-outline', screen: 'ReportDeviceUsed' },
      { place: 6, label: 'Báo cáo bảo dưỡng', iconName: 'options-outline', screen: 'CanBaoDuong' },
      { place: 7, label: 'Báo cáo sửa chữa', iconName: 'build-outline', screen: 'TongHopSuaChua' },
      {
        place: 8,
        label: 'Báo cáo luân chuyển',
        iconName: 'swap-horizontal-outline',
        screen: 'ReportTransfer',
      },
      { place: 9, label: 'Báo cáo chi phí phụ tùng', iconName: 'cash-outline', screen: 'ChiPhiPhuTung' },
    ],
    Report: [
      {
        place: 12,
        label: texts.sucChuaKho,
        iconSet: 'fa5',
        iconName: 'industry',
        screen: 'ReportSucChuaKho',
      },
    ],
  },
  notifications: {
    push: [{ is: ['device', 'device_repair'], route: 'YeuCau_SuaChua', delay: 500 }],
    list: [{ is: ['device'], route: 'YeuCau_SuaChua' }],
  },
};
