/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  PaymentOrderDetail: { id_DeNghiThanhToan: 1, loaiXNK: 1, search: '', status: 1, loaiXNK_State: 0 },
};
