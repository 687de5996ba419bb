/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  GiamDinhDetail: { id_GiamDinhNPL: 4, id_PackingList: 704, id_Kho: 101 },
  GiamDinhPL_ScanQRCode: { id_GiamDinhNPL: 4, id_PackingList: 704 },
  // First ID that the mock back end gives to the cartons of inspections.
  CartonDetail: { id_Carton: 3001, id_GiamDinhNPL: 4 },
};
