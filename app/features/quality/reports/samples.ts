const period = { fromDate: '02/06/2025', toDate: '07/06/2025', type: null, cumKCS: null };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  QCLineToMay: { data: { phongBanID: 41, tenBoPhan: 'Chuyền may 1' }, ...period },
  QCLineChiTietMaLoi: {
    phongBanID: 41,
    tenPhongBan: 'Chuyền may 1',
    loaiKiem: null,
    ...period,
    maLoi: 102,
    codeItem: 'A2',
    tenLoi: 'Sụp mí',
    soLoi: 3,
    tenNguyenNhan: '',
    mauLoi: '',
  },
  QCEndLineDV: {
    data: {
      donViID: 101,
      tenDonVi: 'Bình Minh',
      keHoach: 90,
      tongKiem: 80,
      kiemDat: 75,
      kiemLoi: 5,
      daSua: 4,
      huyBo: 0,
    },
    donViID: 101,
    ...period,
  },
};
