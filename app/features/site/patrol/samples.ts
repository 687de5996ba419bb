/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  PatrolDetail: {
    id_Diem: 10,
    tenDiem: 'Cổng chính',
    mocTG: '2026-03-08T14:00:00.000Z',
    ghiChu: 'Khóa cổng',
    hoTen: 'Đỗ Quang Dũng',
    thucHien: undefined,
    id_DuLieu: undefined,
  },
  ProblemDetail: { id: 1 },
  FollowDetail: {
    id_Diem: 10,
    tenDiem: 'Cổng chính',
    ngay: '2026-03-08',
    id_KhuVuc: 101,
    tenKhuVuc: 'Xưởng may Bình Minh',
    thucHien: 5,
    keHoach: 6,
  },
};
