/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  ListBill: { title: 'Phiếu xuất vật tư', type: 'PXVT' },
  PXVTScreen: { id: 1 },
  PXTPScreen: { id: 1 },
};
