/** What the phones' test opens the screens with: records the stand-in back end has. */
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
