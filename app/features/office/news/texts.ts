export const texts = {
  title: 'Bản tin',
  empty: 'Chưa có bản tin nào',
  detailTitle: 'Chi tiết bản tin',
  waitingAccept: 'Đang chờ duyệt',
  replying: 'Đang trả lời',
  enterMessage: 'Viết bình luận',
  noComments: 'Chưa có bình luận nào',
};
