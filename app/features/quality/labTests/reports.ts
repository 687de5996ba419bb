/*
 * Holds what the report screens need apart from drawing: the choices for a report, the filter sent
 * for it and the tables made from its response. A ReportChoice is edited with withKind, turned
 * into a query by filterOf and into a heading by chosenText. The table functions first coerce the
 * response's master or details to typed rows, then derive columns and totals from them. The kind's
 * ID links these parts, as it decides on title, filters and heading.
 */
import type { Column } from '@/components/tables/DataTable';
import type { WideColumn } from '@/components/tables/WideTable';
import { coerceTo } from '@/services/response/responseAs';
import { AppColors } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { checkAnd_GetNumber, formatNumberWithoutDecimal, sumOf } from '@/utils/numbers';
import replaceChiNhanh from '@/utils/shorteners';

import {
  type Branch,
  type Choice,
  failCount,
  feeRow,
  type LabTestFailCount,
  type LabTestFeeRow,
  type LabTestMethodRow,
  type LabTestReportData,
  type LabTestReportItem,
  type LabTestReportLine,
  methodRow,
  reportLine,
  type RoomLabItem,
} from './types';

/** IDs of the kinds of reports that have their own layout or filters. */
export const kinds = { branchAndCustomer: 5, branch: 6, fees: 4, methods: 7, failed: 8 };

/**
 * Having a title here also matters to chosenText, which leaves out the name of such a kind.
 */
const titles: Record<number, string> = {
  [kinds.fees]: 'Chi phí toàn công ty',
  [kinds.methods]: 'Số lượng mẫu thử nghiệm',
  [kinds.failed]: 'Số lượng mẫu FAIL',
};
/**
 * Null is looked up as 0, which has no title, so it gets the general one, as do kinds 5 and 6.
 */
export const titleOf = (kind: number | null) => titles[kind ?? 0] ?? 'Chi tiết báo cáo';

export interface PeriodOption {
  id: number;
  name: string;
  /**
   * What is sent as the filter; null means no restriction to a month.
   */
  value: string | null;
}

/**
 * Its id 0 can't clash with the months, which run from 1 to 12.
 */
const NO_MONTH: PeriodOption = { id: 0, name: '-', value: null };
/**
 * option(5) gives the id 5 with "5" as both name and value.
 */
const option = (id: number): PeriodOption => ({ id, name: `${id}`, value: `${id}` });

/** "-" stands for the whole year. */
export const getMonthData = () => [NO_MONTH, ...Array.from({ length: 12 }, (_, index) => option(index + 1))];
/** The year after this one is there as well. */
export const getYearData = () => [-2, -1, 0, 1].map(way => option(dayjs().year() + way));
/**
 * dayjs counts months from 0, so January comes out as 1 only after the addition.
 */
export const thisMonth = () => option(dayjs().month() + 1);
export const thisYear = () => option(dayjs().year());

/** Approval levels that have a status. */
export const approvalsOf = (report: LabTestReportItem) =>
  [report.trangThaiPheDuyet1, report.trangThaiPheDuyet2, report.trangThaiPheDuyet3].flatMap((state, index) =>
    state > 0 ? [`Duyệt ${index + 1}: ${state}`] : [],
  );

export interface ReportChoice {
  kind?: Choice;
  month: PeriodOption;
  year: PeriodOption;
  branch?: Branch;
  customer?: Choice;
  room?: RoomLabItem;
}

/** Which choices a kind of report takes. */
export const takes = {
  // True for kinds 5 and 6; a kind that isn't chosen yet takes no filter at all.
  branch: (kind?: Choice) => kind?.ID === kinds.branch || kind?.ID === kinds.branchAndCustomer,
  customer: (kind?: Choice) => kind?.ID === kinds.branchAndCustomer,
  room: (kind?: Choice) => kind?.ID === kinds.methods || kind?.ID === kinds.failed,
};

/** Clears the filters that the new kind of report doesn't have, as the user could no longer see them. */
export const withKind = ({ branch, customer, room }: ReportChoice, kind: Choice): Partial<ReportChoice> => ({
  kind,
  branch: takes.branch(kind) ? branch : undefined,
  customer: takes.customer(kind) ? customer : undefined,
  room: takes.room(kind) ? room : undefined,
});

/**
 * Relies on withKind having cleared what the kind doesn't take, as it passes on every filter that
 * is set. Filters not chosen are undefined, whereas a missing kind or month is null.
 */
export const filterOf = ({ kind, month, year, branch, customer, room }: ReportChoice) => ({
  id_dm_loaiBaoCao: kind?.ID ?? null,
  month: month.value,
  year: year.value,
  idChiNhanh: branch?.maChiNhanh,
  idKhachHang: customer?.ID,
  idRoomLab: room?.ID,
});
export type LabTestReportFilter = ReturnType<typeof filterOf>;

/** What was chosen, for the head of the report. */
export const chosenText = ({ kind, month, year, branch, customer, room }: ReportChoice) =>
  [
    // The screen's title already names the other kinds.
    titles[kind?.ID ?? 0] ? undefined : kind?.TenDanhMuc,
    month.value && kind?.ID !== kinds.methods ? `Tháng ${month.name}/${year.name}` : `Năm ${year.name}`,
    branch?.tenChiNhanh,
    ...[customer, room].map(choice => choice?.TenDanhMuc),
  ]
    .filter(Boolean)
    .join(' · ');

const amount = formatNumberWithoutDecimal;
export interface ReportTable<T> {
  columns: Column<T>[];
  rows: T[];
  /**
   * One text for each column, in the same order, so columns without a sum need an empty string.
   */
  total?: string[];
}

/**
 * The position is the kind of sample: 0 gives "Prod", 2 gives "Nội bộ", and other numbers end up
 * as an empty cell.
 */
const samples = ['Prod', 'Shipment', 'Nội bộ'];

const lineColumns: Column<LabTestReportLine>[] = [
  { title: 'Số báo cáo', width: 21, text: ({ soBaoCao }) => soBaoCao },
  { title: 'Mã hàng', width: 18, text: ({ maHang }) => maHang },
  { title: 'Loại mẫu', width: 17, text: ({ khThanhToanDonNay_New: kind }) => samples[kind] ?? '' },
  { title: 'Ngày', width: 24, text: ({ timeNhanHang }) => formatDate(timeNhanHang || null, 'DD/MM/YYYY') },
  { title: 'Tổng', width: 20, align: 'right', text: ({ tongTien }) => amount(tongTien) },
];

/**
 * The sum is taken from the raw amounts and rounded once, so it can differ from the sum of the
 * amounts shown.
 */
export function linesTable({ details }: LabTestReportData): ReportTable<LabTestReportLine> {
  const rows = coerceTo([reportLine], details);
  return {
    columns: lineColumns,
    rows,
    total: ['Tổng', '', '', '', amount(sumOf(rows, ({ tongTien }) => tongTien))],
  };
}

/**
 * The cast is needed because customers' columns are known only from the response and not from the
 * type.
 */
const feeOf = (row: LabTestFeeRow, name: string) => checkAnd_GetNumber(row[name as keyof LabTestFeeRow]);

/** The fees of each branch. Customers with a column of their own are those whose names, in capitals, the rows carry. */
export function feesTable({ master }: LabTestReportData): ReportTable<LabTestFeeRow> {
  const rows = coerceTo([feeRow], master);
  // A key counts as a customer if it has no lower-case letter, which rules out phiThu and
  // khachKhac. Keys are gathered over all rows, so a customer found in a single row still gets a
  // column, and the set keeps it from appearing twice.
  const names = new Set(rows.flatMap(row => Object.keys(row).filter(name => name === name.toUpperCase())));
  const fees = [
    { title: 'Phí thử', name: 'phiThu' },
    ...[...names].map(name => ({ title: name, name })),
    { title: 'Khách khác', name: 'khachKhac' },
  ];
  // Adds the same list of fees that makes the columns, so a row's total covers exactly what is
  // shown.
  const allOf = (row: LabTestFeeRow) => sumOf(fees, ({ name }) => feeOf(row, name));
  // The branch takes 22 of 100; the rest is shared by the fees and the total. With one customer
  // there are three fees, so each gets 78 / 4 = 19.5.
  const width = 78 / (fees.length + 1);
  return {
    columns: [
      { title: 'Chi nhánh', width: 22, text: ({ tenDayDu }) => replaceChiNhanh(tenDayDu) },
      ...fees.map(({ title, name }): Column<LabTestFeeRow> => ({
        title,
        width,
        align: 'right',
        text: row => amount(feeOf(row, name)),
      })),
      { title: 'Tổng', width, align: 'right', text: row => amount(allOf(row)) },
    ],
    rows,
    total: [
      'Tổng',
      ...fees.map(({ name }) => amount(sumOf(rows, row => feeOf(row, name)))),
      amount(sumOf(rows, allOf)),
    ],
  };
}

/**
 * These widths add up to 75, and the count column brings them to 100.
 */
const failedOrders: Column<LabTestFailCount>[] = [
  { title: 'Đơn', width: 30, text: ({ id_dmDonHang }) => id_dmDonHang },
  { title: 'Mã hàng', width: 45, text: ({ maHang }) => maHang },
];
const failCounts: Column<LabTestFailCount> = {
  title: 'FAIL',
  width: 25,
  align: 'right',
  text: ({ soLuongFail }) => soLuongFail,
  color: () => AppColors.danger,
};

/** Orders with failed tests. If the response has no counts, only the orders are listed. */
export function failedTable({ details }: LabTestReportData): ReportTable<LabTestFailCount> {
  const rows = coerceTo([failCount], details);
  // Counts that are all 0 are treated like missing ones: no column and no total.
  if (!rows.some(({ soLuongFail }) => soLuongFail)) return { columns: failedOrders, rows };
  // A row without a count adds 0, so it doesn't spoil the sum of the others.
  const all = amount(sumOf(rows, ({ soLuongFail = 0 }) => soLuongFail));
  return { columns: [...failedOrders, failCounts], rows, total: ['Tổng', '', all] };
}

/**
 * A month missing from the row becomes an empty cell.
 */
const countOf = (row: LabTestMethodRow, name: string) => row[name as keyof LabTestMethodRow] ?? '';

/** Samples of a year by method; what isn't 0 stands out. */
export const methodColumns: WideColumn<LabTestMethodRow>[] = [
  { title: 'PP Test', width: 34, text: ({ tenPhuongPhapTest }) => tenPhuongPhapTest },
  ...['tongNam', ...Array.from({ length: 12 }, (_, index) => `T${index + 1}`)].map(
    (name): WideColumn<LabTestMethodRow> => {
      // Decides on background and text colour together, as white text is readable only on the
      // coloured cell.
      const isThere = (row: LabTestMethodRow) => checkAnd_GetNumber(countOf(row, name)) !== 0;
      return {
        title: name === 'tongNam' ? 'Tổng' : name,
        width: 13,
        align: 'center',
        text: row => countOf(row, name),
        background: row => (isThere(row) ? AppColors.secondary2 : undefined),
        color: row => (isThere(row) ? AppColors.white : undefined),
      };
    },
  ),
];
export const methodsOf = ({ master }: LabTestReportData) => coerceTo([methodRow], master);
