const branch = {
  maChiNhanh: '01',
  tenChiNhanh: 'Xưởng may Bình Minh',
  soLuong_ThietBi: 40,
  soLuong_DaBao: 30,
  khoMay: 10,
  tyLe: '75',
};
const ofGroup = { maCN: '01', tenCN: 'Xưởng may Bình Minh', id_NhomTaiSan: 1 };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  ReportListViTri: branch,
  ReportListNhomThietBi: { ...branch, id_ViTri: 41, ten_ViTri: 'Chuyền may 1' },
  ReportListThietBi: {
    listThietBi: [
      {
        tenNhomTS: 'Máy may 1 kim',
        tenTaiSan: 'Máy may 1 kim điện tử',
        soMay: '1K-01009',
        hoTen: 'Cao Minh Đức',
      },
    ],
  },
  DeviceUsedDetail: { ...ofGroup, loai: 0 },
  DeviceDemandDetail: { ...ofGroup, tuNgay: '01/01/2026', denNgay: '31/12/2099' },
};
