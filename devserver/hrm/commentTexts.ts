/** What people of the demo company answer to posts. */
export const commentTexts = [
  'Tuyệt vời quá! 👏',
  'Cảm ơn anh chị nhiều ạ.',
  'Chuyền mình cũng đang thử cách này, thấy nhanh hơn hẳn.',
  'Cho em hỏi còn chỗ không ạ?',
  'Hôm nay mấy giờ vậy mọi người?',
  'Em để ở phòng bảo vệ rồi nhé.',
  'Nhìn ngon quá, tiếc là hôm nay em nghỉ 😅',
  'Đã báo tổ cơ điện, chiều nay có người qua xem. Trong lúc chờ, anh chị tắt nguồn máy và dùng tạm máy số 7 ở cuối chuyền giúp em.',
  'Chúc mừng cả chuyền! 🎉🎉',
  'Ai cần thì nhắn mình gửi file nha.',
];

/**
 * Texts for generated replies. The generator adds the comment's number to the answer's number to
 * choose one, so answers under the same comment ask for consecutive entries, without regard to
 * what the comment says.
 */
export const replyTexts = [
  'Dạ em cảm ơn!',
  'Còn 2 chỗ, đăng ký nhanh nhé 😄',
  'Đúng rồi, 15 giờ ở hội trường.',
  'Để mình hỏi lại rồi báo.',
  'Chuẩn luôn 👍',
];
