/** Criteria with their points, by the set they belong to. */
const sets: Record<string, [text: string, points: number][]> = {
  '5S khu vực sản xuất': [
    ['Lối đi thông thoáng, đúng vạch kẻ', 10],
    ['Bán thành phẩm để trên kệ, không chạm nền', 10],
    ['Không có vật dụng thừa tại vị trí làm việc', 5],
    ['Máy móc sạch bụi và dầu', 10],
    ['Dụng cụ được trả về đúng vị trí sau mỗi ca', 5],
    ['Thùng rác được phân loại', 10],
  ],
  'An toàn lao động': [
    ['Lối thoát hiểm không bị che chắn', 20],
    ['Bình chữa cháy còn hạn, đủ áp suất', 20],
    ['Tủ điện đóng kín, có biển cảnh báo', 10],
    ['Công nhân dùng đủ bảo hộ lao động', 10],
  ],
  'Vệ sinh an toàn nhà ăn': [
    ['Thực phẩm sống và chín để riêng', 20],
    ['Tủ lạnh dưới 5 °C, có sổ theo dõi', 10],
    ['Nhân viên nhà bếp đeo khẩu trang, găng tay', 10],
    ['Bàn ghế, sàn nhà ăn được lau sau mỗi ca', 10],
  ],
};

/**
 * Sets are numbered from 21 and their criteria from 100 times that, which keeps both apart from
 * the IDs in auditPlans/criteria.ts: the fire extinguishers, second in the second set, get 2201.
 * The order of the sets matters beyond the IDs, because audits5S and hygiene pick their sets by
 * position. The highest score of a criterion equals its standard points.
 */
export const auditSets = Object.entries(sets).map(([tenBoTieuChi, criteria], index) => ({
  boTieuChiID: 21 + index,
  tenBoTieuChi,
  diemA: 90,
  diemB: 70,
  criteria: criteria.map(([tenTieuChi, diemChuan], number) => ({
    tieuChiID: 100 * (21 + index) + number,
    tenTieuChi,
    diemChuan,
    diemCaoNhat: diemChuan,
  })),
}));
export type AuditSet = (typeof auditSets)[number];
