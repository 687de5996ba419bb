/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  PaymentOrderDetail: { id_DeNghiThanhToan: 1, loaiXNK: 1, search: '', status: 1, loaiXNK_State: 0 },
};
