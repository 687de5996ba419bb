/*
 * Lays out one month's payslip: the amount still to be received on top, then groups for work done,
 * income, deductions and sums already paid. The groups are a table of labels and field names; the
 * view walks through it, drops lines without a value and then groups with nothing left to show. A
 * new line needs just an entry in that table, provided its field exists in SalarySlip.
 */
import { StyleSheet, Text, View } from 'react-native';

import { InfoRow } from '@/components/rows/InfoRow';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatMoney } from '@/utils/formatMoney';
import { formatNumber, type Numeric } from '@/utils/numbers';

import { MainAmount } from './MainAmount';
import type { SalarySlip } from './types';

/**
 * Read by position. Without a format the value is shown as money, so days and hours have to name
 * formatNumber.
 */
type Line = [label: string, field: keyof SalarySlip, format?: (value: Numeric) => string | 0];

interface Group {
  title: string;
  /**
   * Receives only the lines that have a value. The first group has no total, as it mixes a rate
   * with days and hours.
   */
  total?: (slip: SalarySlip, lines: Line[]) => number | undefined;
  /** Deductions: the amounts are shown as negative. */
  off?: boolean;
  lines: Line[];
}

/**
 * Known lines of 800 and 150 give 950. No lines give 0 rather than undefined, which the view
 * treats as nothing to show.
 */
const sum = (slip: SalarySlip, lines: Line[]) =>
  lines.reduce((total, [, field]) => total + Number(slip[field] ?? 0), 0);

const groups: Group[] = [
  {
    title: 'Công trong tháng',
    lines: [
      ['Lương cơ bản/8h', 'luongCB'],
      ['Ngày công', 'ngayCong', formatNumber],
      ['Ngày nghỉ phép', 'ngayPhep', formatNumber],
      ['Giờ làm thêm', 'gioLamThem', formatNumber],
    ],
  },
  {
    title: 'Tổng thu nhập',
    // Taken from the slip, not added up, so the heading shows the back end's figure even where the
    // lines below don't make up all of it.
    total: ({ tongThuNhap }) => tongThuNhap,
    lines: [
      ['Lương thời gian', 'luongThoiGian'],
      ['Lương sản phẩm', 'luongSanPham'],
      ['Lương làm thêm giờ', 'luongLamThem'],
      ['Lương nghỉ phép', 'luongPhep'],
      ['Phụ cấp chuyên cần', 'phuCapChuyenCan'],
      ['Phụ cấp đi lại', 'phuCapDiLai'],
      ['Phụ cấp tiền ăn', 'phuCapTienAn'],
    ],
  },
  {
    title: 'Khấu trừ',
    total: sum,
    off: true,
    lines: [
      ['Bảo hiểm xã hội', 'baoHiemXaHoi'],
      ['Bảo hiểm y tế', 'baoHiemYTe'],
      ['Bảo hiểm thất nghiệp', 'baoHiemThatNghiep'],
      ['Đoàn phí công đoàn', 'doanPhi'],
      ['Thuế thu nhập cá nhân', 'thueTNCN'],
    ],
  },
  {
    title: 'Đã nhận',
    total: sum,
    off: true,
    lines: [
      ['Lương kỳ 1', 'luongKy1'],
      ['Ứng lương', 'ungLuong'],
    ],
  },
];

/** What remains to be received, and below it how it comes about. */
export const SalarySlipView = (slip: SalarySlip) => (
  <>
    <MainAmount label="Còn nhận" value={slip.soTienConNhan} />
    {groups.map(({ title, total, off, lines }) => {
      // The loose comparison drops null and undefined but keeps 0, so a known zero still gets its
      // line.
      const known = lines.filter(([, field]) => slip[field] != null);
      const whole = total?.(slip, known);
      // An income total other than 0 shows even without lines, whereas a deduction group without
      // lines sums to 0 and disappears.
      if (!known.length && !whole) return null;
      // Turns the sign for display only: the slip and the sum stay positive, and 950 in deductions
      // is formatted as -950.
      const signed = (amount: Numeric) => (off ? -Number(amount) : amount);
      return (
        <View key={title}>
          <InfoRow
            name={title}
            renderDescription={() =>
              whole !== undefined && <Text style={styles.total}>{formatMoney(signed(whole))}</Text>
            }
          />
          {known.map(([label, field, format = formatMoney]) => (
            <View key={field} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{format(signed(slip[field]))}</Text>
            </View>
          ))}
        </View>
      );
    })}
  </>
);

const styles = StyleSheet.create({
  total: AppTexts.strong,
  line: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    gap: scaleSize(10),
    justifyContent: 'space-between',
    marginHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
  },
  label: { ...AppTexts.body, flexShrink: 1 },
  value: AppTexts.body,
});
