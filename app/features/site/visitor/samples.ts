const party = {
  id_Khach: 1,
  tenDonVi: 'Nordhaven Apparel',
  tenVietTat: 'NORDHAVEN',
  soDienThoai: '0281234001',
  email: 'lienhe@nordhaven.example',
};

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CustomerInOutDetail: { id_TheoDoi: 1 },
  CustomerInOutCreate: {
    qrcode: '1',
    id_GiayMoi: 1,
    id_Khach: 1,
    nguoiDaiDien: 'Anna Lindqvist',
    chucVu: 'Trưởng phòng mua hàng',
    tenDonVi: party.tenDonVi,
    thoiGian: '2026-03-08T02:00:00.000Z',
    diaDiem: 'Phòng họp 1',
    noiDung: 'Duyệt mẫu',
    hoTen_NguoiLap: 'Kiều Thanh Vân',
    ngayHetHan: '2026-03-08',
    thoiHan_ConLai: -3,
    dangTrong_CongTy: false,
    id_TheoDoi: undefined,
  },
  CustomerCategoryUpdate: party,
  ListAppointment: { id_Khach: 1 },
  AppointmentDetail: { id_GiayMoi: 1 },
  AppointmentCreate: { id_Khach: 1 },
  AppointmentUpdate: { id_GiayMoi: 1 },
};
