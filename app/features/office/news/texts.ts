export const texts = {
  title: 'Bản tin',
  empty: 'Chưa có bản tin nào',
  detailTitle: 'Chi tiết bản tin',
};
