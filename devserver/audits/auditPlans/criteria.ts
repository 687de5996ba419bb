/** Sets of criteria by their requirements; each criterion with its points and how grave a fault is (0 to 2). */
const sets: Record<string, Record<string, [text: string, points: number, risk: number][]>> = {
  'Đánh giá chất lượng nội bộ': {
    'Kiểm soát nguyên phụ liệu': [
      ['Vải được kiểm theo hệ thống 4 điểm, có báo cáo cho từng lô', 10, 1],
      ['Nguyên phụ liệu không đạt được để riêng và có nhãn nhận biết', 10, 2],
      ['Kho giữ đúng nhiệt độ và độ ẩm', 5, 0],
    ],
    'Kiểm soát chuyền may': [
      ['Áo mẫu và tài liệu kỹ thuật có tại đầu chuyền, đúng phiên bản đang sản xuất', 10, 1],
      ['Kim gãy được ghi sổ, đủ mảnh', 15, 2],
      ['Hàng lỗi được tách khỏi hàng đạt', 10, 1],
      ['Bảng thông số được đo mỗi hai giờ', 10, 0],
    ],
    'Hoàn thành và đóng gói': [
      ['Máy dò kim được thử ở đầu ca', 20, 2],
      ['Thùng carton đúng quy cách, không ẩm', 10, 0],
    ],
  },
  'Đánh giá kho thành phẩm': {
    'Sắp xếp': [
      ['Lối đi thông thoáng', 10, 0],
      ['Hàng cách tường và cách nền', 10, 1],
    ],
  },
  'Bộ tiêu chí đang soạn': {},
};

/**
 * IDs come from position, so a set or criterion put in anywhere but at the end shifts the IDs
 * after it. The requirements are flattened before the criteria are numbered, so the count runs on
 * across them: the broken needle criterion is the fifth of the first set and gets 104. A set has
 * room for 100 criteria before its IDs run into those of the next. A set without requirements
 * keeps its ID with an empty list.
 */
export const criteriaSets = Object.entries(sets).map(([tenBoTieuChi, requirements], index) => ({
  boTieuChiID: index + 1,
  tenBoTieuChi,
  criteria: Object.entries(requirements)
    .flatMap(([tenYeuCau, criteria]) => criteria.map(criterion => ({ tenYeuCau, criterion })))
    .map(({ tenYeuCau, criterion: [tenTieuChi, diemChuan, capDoRuiRo] }, number) => ({
      tieuChiID: 100 * (index + 1) + number,
      tenTieuChi,
      tenYeuCau,
      diemChuan,
      capDoRuiRo,
    })),
}));
/**
 * Taken from the data, so it follows when a field is added above.
 */
export type CriteriaSet = (typeof criteriaSets)[number];
