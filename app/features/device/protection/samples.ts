export const samples: Partial<App.Routes> = {
  InfoLaborProtection: { id_ThietBi: 3, tenThietBi: 'Tủ thuốc sơ cứu', tinhTrangSuDung: true },
  TestLaborProtection: { id_ThietBi: 3, id_LoaiThietBi: 1 },
  TransferLaborProtection: { id_ThietBi: 3, tenThietBi: 'Tủ thuốc sơ cứu' },
  ATNN_Info: {
    thietBi: {
      TenChiNhanh: 'Bình Minh',
      TenViTri: '2',
      TenTaiSan: 'Nồi hơi đốt củi 500 kg/h',
      NamSanXuat: '2019',
      NgayHetHan: '14/08/2027',
      NgayDangKiem: '2026-08-16T01:00:00.000Z',
      TenNhomTS: 'Nồi hơi',
      SoCheTao: 'NH-1907-22',
      NhanSuVanHanh: 'Hà Trọng Nghĩa',
      BangCap: undefined,
      GhiChu: undefined,
      CanhBao: undefined,
    },
  },
};
