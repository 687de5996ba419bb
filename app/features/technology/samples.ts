/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  TechnologyOperationCheckDetail: {
    data: {
      ...{ idLoaiKiem: 2, id_KiemTra: 1, donViID: 101, phongBanId: 45, maHang: 'AK-2201' },
      ...{ tenChiNhanh: 'Xưởng may Bình Minh', tenPhongBan: 'Chuyền may 5' },
    },
  },
};
