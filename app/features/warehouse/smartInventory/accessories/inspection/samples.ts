/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  GiamDinhDetail: { id_GiamDinhNPL: 4, id_PackingList: 704, id_Kho: 101 },
  GiamDinhPL_ScanQRCode: { id_GiamDinhNPL: 4, id_PackingList: 704 },
  // The first of those that the inspections' cartons get.
  CartonDetail: { id_Carton: 3001, id_GiamDinhNPL: 4 },
};
