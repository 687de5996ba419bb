/*
 * Column sets for the tables of these reports, saying how a row becomes the text of a cell and,
 * for some columns, its colours. Figures go through one builder that centres them, while names are
 * plain entries. The columns for mended errors are shared by the set for items and by a function
 * that builds a set around a given name column.
 */
import type { Column } from '@/components/tables/DataTable';
import { AppColors } from '@/theme';
import replaceChiNhanh, { replaceToMay } from '@/utils/shorteners';

import { fixRate } from './summary';
import type { FixCounts, ItemFixes, QAInEndLineRow, QALeaderHourRow, QALeaderReportRow } from './types';

/**
 * Returns a plain object, so a column that needs colours can spread it and add them.
 */
const figure = <Row>(title: string, width: number, text: Column<Row>['text']): Column<Row> => ({
  title,
  width,
  text,
  align: 'center',
});

export const teamColumns: Column<QALeaderReportRow>[] = [
  { title: 'Tổ', width: 32, text: ({ tenPhongBan }) => replaceToMay(tenPhongBan) },
  { title: 'Mã hàng', width: 44, text: ({ maHang }) => maHang },
  {
    ...figure('Đã kiểm', 24, ({ daKiemTra, canKiemTra }) => `${daKiemTra} / ${canKiemTra}`),
    // 2 / 3 gets the danger background with white text, 3 / 3 just the secondary text colour, and
    // 0 / 0 no colour.
    background: ({ daKiemTra, canKiemTra }) => (daKiemTra < canKiemTra ? AppColors.danger : undefined),
    color: ({ daKiemTra, canKiemTra }) =>
      daKiemTra < canKiemTra ? AppColors.white : daKiemTra > 0 ? AppColors.secondary : undefined,
  },
];

/**
 * A missing error count is taken as 0, and a count equal to the allowance still passes.
 */
const isWithin = ({ slSanPham_Loi = 0, soLoi_ChoPhep }: QALeaderHourRow) => slSanPham_Loi <= soLoi_ChoPhep;

export const hourColumns: Column<QALeaderHourRow>[] = [
  figure('Mốc giờ', 20, ({ tenMocGio }) => tenMocGio),
  {
    ...figure('SL nhập', 20, ({ slNhapKho }) => slNhapKho),
    background: ({ slNhapKho = 0 }) => (slNhapKho > 0 ? AppColors.success : undefined),
  },
  figure('SL kiểm', 20, ({ slKiem }) => slKiem),
  figure('SL lỗi', 20, ({ slSanPham_Loi }) => slSanPham_Loi),
  {
    // Nothing is known of an hour without a result.
    ...figure('KQ', 20, ({ ketQua }) => (ketQua === undefined ? '' : `${Math.trunc(ketQua)} %`)),
    // The colour follows the errors against their allowance, not the percentage shown: with 2
    // allowed, 2 errors give the accent colour and 3 the danger colour.
    background: row =>
      row.ketQua === undefined ? undefined : isWithin(row) ? AppColors.accent : AppColors.danger,
    color: row => (row.ketQua === undefined || isWithin(row) ? undefined : AppColors.white),
  },
];

export const branchColumns: Column<QAInEndLineRow>[] = [
  { title: 'CN', width: 34, text: ({ tenDonViCha }) => replaceChiNhanh(tenDonViCha) },
  figure('Inline', 22, ({ inLine }) => inLine),
  figure('EndLine', 22, ({ endLine }) => endLine),
  figure('QA', 22, ({ qa }) => qa),
];

/**
 * These three read nothing but the counts, so they fit every row type that extends FixCounts.
 */
const done = figure<FixCounts>('Đã XL', 15, ({ daXuLy }) => daXuLy);
const open = figure<FixCounts>('Chưa XL', 18, ({ chuaXuLy }) => chuaXuLy);
const rate = figure<FixCounts>('Tỉ lệ', 16, fixRate);

/** What is mended; the first column names whose errors they were. */
export const fixColumns = <Row extends FixCounts>(
  title: string,
  nameOf: (row: Row) => string,
): Column<Row>[] => [
  { title, width: 34, text: nameOf },
  done,
  open,
  figure('Tổng số', 17, ({ total }) => total),
  rate,
];

export const itemColumns: Column<ItemFixes>[] = [
  figure('#', 7, (_, index) => index + 1),
  { title: 'Tổ', width: 23, text: ({ tenPhongBan }) => replaceToMay(tenPhongBan) },
  { title: 'Mã hàng', width: 21, text: ({ maHang }) => maHang },
  done,
  open,
  rate,
];
