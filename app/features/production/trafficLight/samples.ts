/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  TrafficLightDetailView: {
    id_Traffic_Light: 1,
    ngay: '2026-03-08T02:00:00.000Z',
    maHang: 'AK-2207',
    tenBoPhan: 'Chuyền may 1 - Bình Minh',
    hoTen: 'Nguyễn Thị Kim Ngân',
    tenCongDoan: 'Tra tay',
    soLuong_SanPham: 25,
    soLoi: 1,
  },
};
