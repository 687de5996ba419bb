import { differs } from '@/components/unsaved/differs';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import dayjs, { type Day, formatDate, sameDay } from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import { WAITING } from './states';
import type { OTDepartment, OTDepartmentChange, OTDetail, OTSaveBody, PhongBanItem } from './types';

export interface OTForm {
  donViID?: number;
  day: Day;
  thanhPhanTruc: string;
  departments: OTDepartment[];
}

/** A row being entered, which may have no department yet. */
export type OTDepartmentDraft = Partial<PhongBanItem> & Omit<OTDepartment, keyof PhongBanItem>;

export const formOf = (request?: OTDetail): OTForm => ({
  donViID: request?.donViID,
  day: dayjs(request?.ngayApDung),
  thanhPhanTruc: request?.thanhPhanTruc ?? '',
  departments: request?.departments ?? [],
});

/**
 * Whether the saved request has the rows of the form: each change to them is then saved at once. Otherwise they
 * wait for the form, as they belong to another unit or day.
 */
export const hasRowsOf = (saved: OTForm, { donViID, day, departments }: OTForm) =>
  saved.donViID === donViID &&
  sameDay(saved.day, day) &&
  !differs({ departments }, { departments: saved.departments });

/** A request as its author edits it, which is possible until somebody has decided on it. */
export interface WrittenRequest {
  idThemGio: number;
  isDecided: boolean;
  form: OTForm;
}

/** `isDecided` is false, as nobody had decided when the author started. */
export const asWritten = (idThemGio: number, form: OTForm): WrittenRequest => ({
  idThemGio,
  isDecided: false,
  form,
});

export const writtenOf = (request: OTDetail): WrittenRequest => ({
  idThemGio: request.idThemGio,
  isDecided: (request.trangThai ?? 0) > WAITING,
  form: formOf(request),
});

/** A new row starts with the hours of the previous department, which are mostly the same. */
export function newDepartment({ day, departments }: OTForm): OTDepartmentDraft {
  const { thoiGianBatDau = day.startOf('day').hour(17), thoiGianKetThuc = day.startOf('day').hour(19) } =
    departments.at(-1) ?? {};
  return { thoiGianBatDau, thoiGianKetThuc, soNguoi: 0, lyDo: '' };
}

export const refusalsOfForm = ({ donViID, day, thanhPhanTruc, departments }: OTForm, isNew: boolean) =>
  collectErrors({
    donViID: [!donViID, 'Chưa chọn đơn vị xin làm thêm'],
    day: [isNew && day.isBefore(dayjs(), 'day'), 'Ngày áp dụng phải sau hoặc trong ngày hôm nay'],
    thanhPhanTruc: [!thanhPhanTruc.trim(), 'Không đc để trống'],
    departments: [!departments.length, 'Chọn ít nhất 1 phòng ban'],
  });

const hourOf = (time: OTDepartment['thoiGianBatDau']) => formatDate(time, 'HH:mm');

const hoursOf = ({ thoiGianBatDau, thoiGianKetThuc }: OTDepartmentDraft) =>
  [thoiGianBatDau, thoiGianKetThuc].map(hourOf).join();

/** `stored` is the row as it was opened: hours that end after midnight stay valid, but can't be entered. */
export const refusalsOfDepartment = (row: OTDepartmentDraft, stored?: OTDepartmentDraft) =>
  collectErrors({
    phongBanID: [row.phongBanID === undefined, 'Chưa chọn phòng ban'],
    thoiGianKetThuc: [
      hourOf(row.thoiGianKetThuc) <= hourOf(row.thoiGianBatDau) &&
        (!stored || hoursOf(row) !== hoursOf(stored)),
      'Giờ kết thúc phải sau giờ bắt đầu',
    ],
    soNguoi: [!(row.soNguoi > 0), 'Chưa nhập số người'],
    lyDo: [!row.lyDo.trim(), 'Chưa nhập lý do'],
  });

const written = (day: Day) => formatDate(day, 'DD/MM/YYYY');

/** Uses only the time of day: work starts on the apply date, and may end after midnight. */
export const changeOf =
  (day: Day) =>
  ({ phongBanID, soNguoi, lyDo, thoiGianBatDau, thoiGianKetThuc }: OTDepartment): OTDepartmentChange => {
    const [start, end] = [thoiGianBatDau, thoiGianKetThuc].map(hourOf);
    const lastDay = end < start ? day.add(1, 'day') : day;
    return {
      phongBanID,
      soNguoi,
      lyDo,
      thoiGianBatDau: `${written(day)} ${start}`,
      thoiGianKetThuc: `${written(lastDay)} ${end}`,
    };
  };

export const bodyOf = ({ donViID, day, thanhPhanTruc, departments }: OTForm): OTSaveBody => ({
  donViID: donViID!,
  ngayApDung: written(day),
  lyDo: '',
  thanhPhanTruc,
  departments: departments.map(changeOf(day)),
});

/** Merges colleagues' changes into the user's version of a saved request. */
export const newestBody = (own: OTForm, known: readonly OTForm[], stored: OTForm) =>
  resolveConflicts(
    bodyOf(own),
    known.map(bodyOf),
    bodyOf(stored),
    {
      donViID: 'Đơn vị',
      ngayApDung: 'Ngày áp dụng',
      lyDo: null,
      thanhPhanTruc: 'Thành phần trực',
      departments: () => stored.departments.map(row => `${row.tenPhongBan}: ${row.soNguoi} người`).join(', '),
    },
    [['donViID', 'ngayApDung', 'departments']],
  );

/** Like `newestBody`, for one department. */
export function newestDepartment(
  own: OTDepartment,
  known: readonly OTDepartment[],
  { day, departments }: OTForm,
) {
  const asSent = changeOf(day);
  const stored = departments.find(({ phongBanID }) => phongBanID === own.phongBanID) ?? own;
  return resolveConflicts(asSent(own), known.map(asSent), asSent(stored), {
    phongBanID: null,
    soNguoi: 'Số người',
    lyDo: 'Lý do',
    thoiGianBatDau: 'Bắt đầu',
    thoiGianKetThuc: 'Kết thúc',
  });
}
