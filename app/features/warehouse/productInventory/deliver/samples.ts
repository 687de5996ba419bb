/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CreateDeliverAndReceive: { chiNhanh: { maCN: '01', tenCN: 'Xưởng may Bình Minh' } },
  UpdateDeliverAndReceive: {
    maHang: 'AK-2201',
    tenMau_SanPham: 'Đen',
    tenCo_SanPham: 'XL',
    soLuong_SanPham: 15,
    ngayNhap: '2026-01-05T01:00:00.000Z',
    maBoPhan: '00',
  },
};
