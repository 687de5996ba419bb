/** `screens.Hrm`, shared by the whole staff network. */
export const texts = {
  title: 'Mạng nội bộ',
  titleHistory: 'Nhật ký',
  titleList: 'Danh bạ',
  titleHistoryUser: 'Trang cá nhân',
  titleMyHistory: 'Trang của tôi',
  titleChatList: 'Tin nhắn',
  titlePage: 'Kênh thông tin chi nhánh',
  titleDetailUser: 'Thông tin nhân sự',
  noUser: 'Không tìm thấy nhân sự nào',
};
