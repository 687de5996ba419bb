/** Available as `Strings.screens.truck`. */
export const texts = {
  comeInCompany: 'Trong công ty',
  goOutCompany: 'Đã ra',
  addNewTruck: 'Thêm xe vào',
  truckDetail: 'Chi tiết xe',
  truckReport: 'Báo cáo xe ra vào',
  numberInvenetoryOut: 'Số phiếu xuất',
  dateExport: 'Ngày xuất',
  status: 'Trạng thái',
};
