const returned = { id_PhieuNhapKho: 6 };
const arrived = { id_PhieuNhapKho: 1006 };

export const samples: Partial<App.Routes> = {
  NhapSauSX_Detail: { ...returned, id_Kho: 101 },
  NhapSauSX_CartonDetail: { ...returned, id_Carton: 1 },
  NhapSauSX_ScanQRCode: returned,
  NhapNoiBo_Detail: { ...arrived, id_Kho: 102 },
  NhapNoiBo_CartonDetail: { ...arrived, id_Carton: 1, id_Kho: 102 },
  NhapNoiBo_ScanQRCode: arrived,
};
