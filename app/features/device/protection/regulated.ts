import type { RecordRow } from '@/components/documents/RecordRows';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { RegulatedEquipmentItem } from './types';

const row = (label: string, value: string | undefined, icon: string, iconColor: string): RecordRow => ({
  label,
  value,
  iconColor,
  icon: `${icon}-outline`,
});

/** Rows that describe a piece of equipment; missing values read "Chưa có". */
export function sheetOf(item: RegulatedEquipmentItem): RecordRow[] {
  const { TenChiNhanh, TenViTri } = item;
  const place = `${TenChiNhanh.replace(/\s/g, '')}/${TenChiNhanh}/Số ${TenViTri}`;
  const inspected = formatDate(item.NgayDangKiem, 'DD/MM/YYYY') || undefined;
  const { success, secondary, navyBlue, yellow2, deepAccent, camarone, green1, secondary2 } = AppColors;
  return [
    row('Vị trí', place, 'location', success),
    row('Tên thiết bị', item.TenTaiSan, 'pricetag', secondary),
    row('Năm sản xuất', item.NamSanXuat, 'calendar', navyBlue),
    row('Ngày hết hạn', item.NgayHetHan, 'calendar', yellow2),
    row('Kiểm tra gần nhất', inspected, 'calendar', deepAccent),
    row('Nhóm tài sản', item.TenNhomTS, 'clipboard', camarone),
    row('Số chế tạo', item.SoCheTao, 'clipboard', navyBlue),
    row('Nhân sự vận hành', item.NhanSuVanHanh, 'person', navyBlue),
    row('Bằng cấp', item.BangCap, 'person', navyBlue),
    row('Ghi chú', item.GhiChu, 'book', green1),
    row('Cảnh báo', item.CanhBao, 'book', secondary2),
  ];
}
