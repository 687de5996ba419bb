import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      ReportSucChuaKho: ToCome;
      YeuCau_SuaChua: ToCome;
      MantainCalendar: ToCome;
      ReportTongHopViTri: ToCome;
      ReportDeviceUsed: ToCome;
      CanBaoDuong: ToCome;
      TongHopSuaChua: ToCome;
      ReportTransfer: ToCome;
      ChiPhiPhuTung: ToCome;
      BienBanTiepNhan: ToCome;
    }
  }
}

export const device: Feature = {
  key: 'planned/device',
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
      {
        place: 10,
        label: 'Biên bản tiếp nhận',
        iconName: 'document-text-outline',
        screen: 'BienBanTiepNhan',
      },
    ],
  },
  notifications: {
    push: [{ is: ['device', 'device_repair'], route: 'YeuCau_SuaChua', delay: 500 }],
    list: [{ is: ['device'], route: 'YeuCau_SuaChua' }],
  },
};
