/**
 * Example parameters for the screens of this feature that need some.
 */
export const samples: Partial<App.Routes> = {
  KhoPL_TrucQuan_Detail: { id_ViTriKho: 1 },
  TrucQuan_CartonDetail: { id_Carton: 1 },
  KhoPL_TachPhuLieu: { id_ItemDetail: 1, soLuong: 1900 },
};
