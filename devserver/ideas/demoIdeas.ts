/** Title, text and category of proposed ideas. */
export const demoIdeas: [tieude: string, noidung: string, category: number][] = [
  [
    'Giá xoay để cuộn chỉ ở chuyền may',
    'Cuộn chỉ đặt dưới sàn hay bị rối và bẩn. Em đề xuất gắn giá xoay bên hông máy, lấy chỉ nhanh hơn và không phải cúi.',
    1,
  ],
  [
    'Dán màu theo cỡ lên rổ bán thành phẩm',
    'Mỗi cỡ một màu nhãn trên rổ, tổ hoàn thành nhìn là biết, không phải mở từng bó ra xem.',
    2,
  ],
  [
    'Tận dụng vải đầu khúc làm túi đựng dụng cụ',
    'Vải đầu khúc dưới 50 cm đang bỏ đi. Có thể may túi treo máy cho từng công nhân.',
    3,
  ],
  ['Lắp quạt hút bụi ở bàn cắt số 3', 'Bàn cắt số 3 nhiều bụi vải nhất, công nhân hay ho vào cuối ca.', 4],
  [
    'Cữ gá may túi thẳng',
    'Cữ bằng mica dày 3 mm giúp may túi thẳng ngay lần đầu, người mới cũng làm được. Đã thử ở chuyền 5 trong hai tuần, lỗi túi lệch giảm từ 14 xuống còn 3 sản phẩm mỗi ngày.',
    1,
  ],
  [
    'Bảng số lượng từng giờ bằng màn hình cũ',
    'Dùng lại màn hình cũ của văn phòng để hiện sản lượng từng giờ.',
    2,
  ],
  ['Sắp xếp lại tủ kim theo số kim', 'Mỗi ngăn một số kim, kim gãy đổi tại chỗ và ghi sổ ngay.', 1],
  ['Phân loại rác vải ngay tại chuyền', 'Đặt hai thùng ở cuối chuyền: vải tái chế và rác thường.', 3],
];

/**
 * The category numbers in `demoIdeas` fit these names when counted from 1, so a number's name is
 * at the index one lower. The fan at the cutting table has number 4, which is 'An toàn' at index
 * 3. Keep the order when adding names, or the numbers would point to others. No demo idea has
 * number 5, and the idea book takes only title and text from the tuples.
 */
export const categories = ['Cải tiến thao tác', 'Tổ chức sản xuất', 'Tiết kiệm', 'An toàn', 'KHÁC'];
