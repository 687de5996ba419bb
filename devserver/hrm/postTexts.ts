/** Posts of people in the demo company, with their number of pictures, and whether they have a video. */
export const postTexts: [text: string, pictures: number, video?: boolean][] = [
  [
    'Chuyền 5 hôm nay đạt 112% kế hoạch, không có áo nào phải sửa lại. Cảm ơn cả chuyền đã cố gắng suốt tuần qua! 💪',
    3,
  ],
  ['Ai thấy chùm chìa khóa có móc hình con mèo ở nhà ăn thì nhắn em với ạ.', 0],
  ['Bữa trưa hôm nay có canh chua cá lóc, ngon quá nhà bếp ơi ❤️', 1],
  [
    'Hướng dẫn thay kim máy 1 kim cho các bạn mới:\n1. Tắt nguồn máy.\n2. Quay puly cho trụ kim lên cao nhất.\n3. Nới ốc giữ kim, lấy kim cũ ra.\n4. Đặt kim mới, rãnh dài quay về bên trái.\n5. Đẩy kim lên hết cỡ rồi siết ốc.\n6. Xỏ chỉ, may thử trên vải vụn.\n7. Kiểm tra mũi may hai mặt.\n8. Ghi vào sổ đổi kim và nộp kim cũ cho tổ trưởng.\nKim gãy phải tìm đủ mảnh trước khi may tiếp!',
    2,
    true,
  ],
  ['Chúc mừng sinh nhật các anh chị em sinh trong tháng này 🎂🎉', 5],
  ['Tổ cơ điện đã thay xong quạt hút cho khu ủi. Anh chị thấy còn nóng thì báo lại để tụi em chỉnh thêm.', 1],
  ['Giải bóng đá xưởng: tổ cắt thắng tổ hoàn thành 3-1! Hẹn trận chung kết chiều thứ bảy.', 7],
  [
    'Mình dán thước giấy lên bàn kiểm để đo vòng ngực, nhanh hơn dùng thước dây gần một nửa. Chuyền nào muốn thử thì qua xem nhé.',
    2,
  ],
  ['Cuối tuần ai về Cần Thơ cho mình đi nhờ xe với, mình chia tiền xăng.', 0],
  ['Ảnh buổi diễn tập phòng cháy chữa cháy sáng nay.', 4],
];

/** Posts of pages. */
export const pageTexts: typeof postTexts = [
  [
    'THÔNG BÁO: Thứ hai tuần tới khám sức khoẻ định kỳ tại hội trường. Anh chị nhịn ăn sáng và mang theo thẻ nhân viên.',
    1,
  ],
  ['Lịch xe đưa rước thay đổi từ ngày mai, chuyến sớm nhất chạy lúc 5 giờ 50.', 0],
  ['Nhìn lại tháng thi đua: ba chuyền dẫn đầu và những gương mặt tiêu biểu.', 6],
];

/** Posts that propose an idea. */
export const ideaTexts: typeof postTexts = [
  [
    'Mình dán thước giấy lên bàn kiểm để đo vòng ngực, nhanh hơn dùng thước dây gần một nửa. Chuyền nào muốn thử thì qua xem nhé.',
    2,
  ],
  ['Treo kéo bấm chỉ bằng dây lò xo bên phải máy: không phải tìm kéo nữa, mỗi áo bớt được 4 giây.', 1],
  [
    'Làm cữ gá bằng mica cho công đoạn tra cạp. Người mới cũng may thẳng ngay từ buổi đầu, và không phải lấy phấn vẽ lại từng chiếc.',
    3,
    true,
  ],
  ['Sơn màu sàn theo cỡ áo ở khu hoàn thành để xe đẩy không còn vào nhầm hàng.', 1],
  ['Gom vải đầu khúc theo màu vào một kệ, tổ mẫu lấy dùng thay vì cắt cây mới.', 0],
  ['Đặt khay nam châm cạnh mỗi máy để đựng kim gãy, đủ mảnh mới đổi kim.', 2],
  ['Dán mã QR lên từng máy, quét là thấy video thao tác chuẩn của công đoạn.', 1],
];
