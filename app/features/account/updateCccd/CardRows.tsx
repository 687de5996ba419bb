/*
 * Turns the data of a scanned card into labelled rows, in the order of the table below.
 */
import { LabelDescRow } from '@/components/rows/LabelDescRow';

import { formatCardDate } from './card';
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
  card: Partial<CccdScanRecord>;
}

/** The known data of a card, one row per field. */
export const CardRows = ({ card }: Props) =>
  rows.map(([label, field]) => {
    // A field without a value gets no row. Fields beginning with `ngay`, here `ngaySinh` and
    // `ngayCap`, are dates and are formatted as such.
    const value = card[field];
    return (
      value && (
        <LabelDescRow
          key={field}
          label={label}
          description={field.startsWith('ngay') ? formatCardDate(value) : value}
        />
      )
    );
  });
