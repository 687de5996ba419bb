const room = {
  id: 1,
  tenPhongHop: 'Phòng họp lớn',
  soGhe_ToiDa: 40,
  isTrong: true,
  thoiGian_BatDau: undefined,
  thoiGian_KetThuc: undefined,
  donViID: 100,
  idDonVi: undefined,
  tenDonVi: 'Văn phòng công ty',
};

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CreatMeetingRoom: { idDonVi: 100, tenDonVi: 'Văn phòng công ty' },
  UpdateMeetingRoom: { room },
  DetailMeetingRoom: { room },
  BookingMeetingRoom: { roomID: 1 },
  DetailBookingMeetingRoom: { dataMeeting: { id: 1, roomID: 1, noiDung: 'Duyệt mẫu mùa hè' } },
};
