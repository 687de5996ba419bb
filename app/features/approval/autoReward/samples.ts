/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  KhenThuongTuDongDetail: { id_Kttd: 1 },
  KhenThuongTuDongCreate: { id_Kttd: 1, loai: 1 },
  KhenThuongTuDongUpdate: {
    id_Kttd: 1,
    id_KTTD_CaNhan: 1,
    hoTen: 'Lê Văn Bình',
    tenDonVi: 'Xưởng may Bình Minh',
    soTien: '500,000',
  },
};
