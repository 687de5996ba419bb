import dayjs, { type Day, formatDate } from '@/utils/dates';
import { refusalsOf } from '@/utils/firstRefusal';

import type {
  DonViItem,
  OTDepartment,
  OTDepartmentChange,
  OTDetail,
  OTSaveBody,
  PhongBanItem,
} from './types';

export interface OTForm {
  unit?: DonViItem;
  day: Day;
  thanhPhanTruc: string;
  departments: OTDepartment[];
}

/** A row being entered, which may have no department yet. */
export type OTDepartmentDraft = Partial<PhongBanItem> & Omit<OTDepartment, keyof PhongBanItem>;

export const formOf = (request?: OTDetail): OTForm => ({
  unit: request && { donViID: request.donViID, tenDonVi: request.tenDonVi },
  day: dayjs(request?.ngayApDung),
  thanhPhanTruc: request?.thanhPhanTruc ?? '',
  departments: request?.departments ?? [],
});

/** The departments follow the apply date, each at its hours. */
export function movedTo(form: OTForm, day: Day): OTForm {
  const move = (time: OTDepartment['thoiGianBatDau']) =>
    day.startOf('day').hour(dayjs(time).hour()).minute(dayjs(time).minute());
  const departments = form.departments.map(row => ({
    ...row,
    thoiGianBatDau: move(row.thoiGianBatDau),
    thoiGianKetThuc: move(row.thoiGianKetThuc),
  }));
  return { ...form, day, departments };
}

/** A further department mostly works the hours of the one before. */
export function newDepartment({ day, departments }: OTForm): OTDepartmentDraft {
  const { thoiGianBatDau = day.startOf('day').hour(17), thoiGianKetThuc = day.startOf('day').hour(19) } =
    departments.at(-1) ?? {};
  return { thoiGianBatDau, thoiGianKetThuc, soNguoi: 0, lyDo: '' };
}

export const refusalsOfForm = ({ unit, day, thanhPhanTruc, departments }: OTForm, isNew: boolean) =>
  refusalsOf({
    unit: [!unit, 'Chưa chọn đơn vị xin làm thêm'],
    day: [isNew && day.isBefore(dayjs(), 'day'), 'Ngày áp dụng phải sau hoặc trong ngày hôm nay'],
    thanhPhanTruc: [!thanhPhanTruc.trim(), 'Không đc để trống'],
    departments: [!departments.length, 'Chọn ít nhất 1 phòng ban'],
  });

export const refusalsOfDepartment = (row: OTDepartmentDraft) =>
  refusalsOf({
    phongBanID: [row.phongBanID === undefined, 'Chưa chọn phòng ban'],
    thoiGianKetThuc: [
      !dayjs(row.thoiGianKetThuc).isAfter(row.thoiGianBatDau),
      'Giờ kết thúc phải sau giờ bắt đầu',
    ],
    soNguoi: [!(row.soNguoi > 0), 'Chưa nhập số người'],
    lyDo: [!row.lyDo.trim(), 'Chưa nhập lý do'],
  });

const written = (time: OTDepartment['thoiGianBatDau']) => formatDate(time, 'DD/MM/YYYY HH:mm');

export const changeOf = (row: OTDepartment): OTDepartmentChange => ({
  phongBanID: row.phongBanID,
  soNguoi: row.soNguoi,
  lyDo: row.lyDo,
  thoiGianBatDau: written(row.thoiGianBatDau),
  thoiGianKetThuc: written(row.thoiGianKetThuc),
});

export const bodyOf = ({ unit, day, thanhPhanTruc, departments }: OTForm): OTSaveBody => ({
  donViID: unit!.donViID,
  ngayApDung: formatDate(day, 'DD/MM/YYYY'),
  lyDo: '',
  thanhPhanTruc,
  departments: departments.map(changeOf),
});
