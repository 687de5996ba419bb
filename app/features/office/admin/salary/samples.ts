/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  AdminSalaryDetail: {
    thang: 1,
    nam: 2026,
    html: '<p>Phiếu lương</p>',
    salary: {
      maNS_ID: 102,
      maNS: 'QEL000102',
      hoTen: 'Lê Văn Bình',
      tenPhongban: 'Tổ may 1',
      luongCB: 0,
      tongThuNhap: 0,
      soTienConNhan: 0,
      trangThai: undefined,
    },
  },
};
