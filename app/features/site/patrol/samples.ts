/** What the phones' test opens the screens with: records the stand-in back end has. */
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
