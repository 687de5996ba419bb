const truck = {
  id: 1,
  bienSoXe: '29c.123.11',
  noiDung: 'Viettel-Post - Xuất thành phẩm',
  tenDonVi: 'Xưởng may Bình Minh',
  gioVaoCongTy: '2026-03-08T06:00:00.000Z',
  linkHinhAnh: 'posts/Xe 1.png',
  ngayLap: '08/03/2026',
  hasLeft: true,
};

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  TruckDetail: truck,
  DetailBill: {
    soPhieuXuat: 'PXVT-0004',
    type: 'PXVT',
    truck,
    objectExport: {
      id: 4,
      soPhieu: 'PXVT-0004',
      ngayXuat: '2026-03-08T08:00:00.000Z',
      noiDi: 'Xưởng may Sông Hậu',
      startLocation: '',
      noiDen: 'Xưởng may Đồng Xanh',
      endLocation: '',
      noiDung: 'Cấp cho chuyền may',
      trangThai: 4,
    },
  },
};
