import type { RecordRow } from '@/components/documents/RecordRows';
import { formatDate } from '@/utils/dates';

import type { RegulatedEquipmentItem } from './types';

/** The sheet of a piece of equipment; what isn't registered reads "Chưa có". */
export const sheetOf = (item: RegulatedEquipmentItem): RecordRow[] => [
  {
    label: 'Vị trí',
    value: `${item.TenChiNhanh.replace(/\s/g, '')}/${item.TenChiNhanh}/Số ${item.TenViTri}`,
    icon: 'location-outline',
  },
  { label: 'Tên thiết bị', value: item.TenTaiSan, icon: 'pricetag-outline' },
  { label: 'Năm sản xuất', value: item.NamSanXuat, icon: 'calendar-outline' },
  { label: 'Ngày hết hạn', value: item.NgayHetHan, icon: 'calendar-outline' },
  {
    label: 'Kiểm tra gần nhất',
    value: formatDate(item.NgayDangKiem, 'DD/MM/YYYY') || undefined,
    icon: 'calendar-outline',
  },
  { label: 'Nhóm tài sản', value: item.TenNhomTS, icon: 'clipboard-outline' },
  { label: 'Số chế tạo', value: item.SoCheTao, icon: 'clipboard-outline' },
  { label: 'Nhân sự vận hành', value: item.NhanSuVanHanh, icon: 'person-outline' },
  { label: 'Bằng cấp', value: item.BangCap, icon: 'person-outline' },
  { label: 'Ghi chú', value: item.GhiChu, icon: 'book-outline' },
  { label: 'Cảnh báo', value: item.CanhBao, icon: 'book-outline' },
];
