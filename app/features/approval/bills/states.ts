export const CANCELLED = 3;
const WAITING = 4;
const APPROVED = 5;

export const BillStatusFilters = [
  { id: WAITING, name: 'Chờ duyệt' },
  { id: APPROVED, name: 'Đã duyệt' },
  { id: CANCELLED, name: 'Hủy duyệt' },
  { id: 0, name: 'Tất cả' },
];

const common = ['Đang lập', 'Đã trình duyệt', 'Chờ duyệt', 'Đã hủy'];
const labels = [...common, 'Chờ phê duyệt', 'Đã phê duyệt', 'Đã trả'];
/** Bills for equipment have numbered approvals. */
const equipmentLabels = [...common, 'Phê duyệt 1', 'Phê duyệt 2', 'Đã trả', 'Phê duyệt 3'];

export const billStatusLabel = (trangThai: number, loai: string) =>
  loai === 'PXTB' ? (equipmentLabels[trangThai] ?? 'N/A') : (labels[trangThai] ?? 'Chờ duyệt');
