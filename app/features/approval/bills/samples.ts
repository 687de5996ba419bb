/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  ListBill: { title: 'Phiếu xuất vật tư', type: 'PXVT' },
  PXVTScreen: { id: 1 },
  PXTPScreen: { id: 1 },
};
