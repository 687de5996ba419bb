import { LabelDescRow } from '@/components/rows/LabelDescRow';

import type { CccdScanRecord } from './types';

const rows: [label: string, field: keyof CccdScanRecord][] = [
  ['Số CCCD', 'cccd'],
  ['Số CMT cũ', 'cmnd'],
  ['Họ tên', 'hoTen'],
  ['Ngày sinh', 'ngaySinh'],
  ['Giới tính', 'gioiTinh'],
  ['Địa chỉ', 'diaChi'],
  ['Ngày cấp', 'ngayCap'],
];

interface Props {
  card: CccdScanRecord;
  formatCardDate: (date: string) => string;
}

/** What stands on a card. */
export const CardRows = ({ card, formatCardDate }: Props) =>
  rows.map(([label, field]) => (
    <LabelDescRow
      key={field}
      label={label}
      description={field.startsWith('ngay') && card[field] ? formatCardDate(card[field]) : card[field]}
    />
  ));
