/*
 * Converts an invitation between three shapes: the server's reply, the values of the form, and the
 * body that is sent. `formOf` leads in and `invitationToSend` leads out; `newestForm` comes
 * between them on an update, to merge the input with what is stored now. An expiry on the day of
 * the visit is kept as `undefined`, so code that needs the real day has to ask `lastDayOf`.
 */
import type { NhanSuItem } from '@/components/people/PersonRow';
import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import dayjs, { type Day, formatDate, sameDay } from '@/utils/dates';
import { rebaseList } from '@/utils/merge';
import { collectErrors } from '@/utils/validation';

import { MOMENT } from './rules';
import type { AppointmentHostItem, CustomerAreaItem, InvitationDetail, InvitationToSend } from './types';

export interface InvitationForm {
  nguoiDaiDien: string;
  chucVu: string;
  thoiGian: Day;
  diaDiem: string;
  noiDung: string;
  /** Last day on which the invitation is valid; `undefined` for the day of the visit. */
  ngayHetHan?: Day;
  areas: CustomerAreaItem[];
  hosts: NhanSuItem[];
}

/** Most guests are invited for one of the next days. */
export const newInvitation = (): InvitationForm => ({
  nguoiDaiDien: '',
  chucVu: '',
  thoiGian: dayjs().add(1, 'day').hour(8).startOf('hour'),
  diaDiem: '',
  noiDung: '',
  areas: [],
  hosts: [],
});

/**
 * Hosts are renamed to the employee shape, so they can be compared by `maNS` with the people in
 * the picker.
 */
const asEmployee = ({ maNS_TiepKhach, hoTen, tenChucVu }: AppointmentHostItem) => ({
  maNS: maNS_TiepKhach,
  hoTen,
  tenChucVu,
});

/**
 * An expiry on the visit's own day becomes `undefined` so that it moves with the visit: with both
 * on the 10th, moving the visit to the 12th makes the 12th the last day. A stored copy of the 10th
 * would fail validation instead.
 */
export const formOf = (
  { nguoiDaiDien, chucVu, thoiGian, diaDiem, noiDung, ngayHetHan }: NonNullable<InvitationDetail['result']>,
  { listKhuVuc, listNguoiTiepKhach }: InvitationDetail,
): InvitationForm => ({
  nguoiDaiDien,
  chucVu,
  diaDiem,
  noiDung,
  areas: listKhuVuc,
  thoiGian: dayjs(thoiGian),
  ngayHetHan: ngayHetHan && !sameDay(ngayHetHan, thoiGian) ? dayjs(ngayHetHan) : undefined,
  hosts: listNguoiTiepKhach.map(asEmployee),
});

/**
 * The two lists have no label because `newestForm` merges them separately.
 */
const texts: ConflictLabels<InvitationForm> = {
  nguoiDaiDien: 'Người đại diện',
  chucVu: 'Chức vụ',
  thoiGian: ({ thoiGian }) => `Ngày đến: ${formatDate(thoiGian, MOMENT)}`,
  diaDiem: 'Địa điểm',
  noiDung: 'Nội dung',
  // Goes through `lastDayOf` so that a date appears even when the field is `undefined`.
  ngayHetHan: form => `Ngày hết hạn: ${formatDate(lastDayOf(form), 'DD/MM/YYYY')}`,
  areas: null,
  hosts: null,
};

/** Merges the user's input into the current invitation: changes by colleagues stay. */
export const newestForm = async (
  form: InvitationForm,
  known: readonly InvitationForm[],
  stored: InvitationForm,
): Promise<InvitationForm> => {
  const [areas, hosts] = [known.map(version => version.areas), known.map(version => version.hosts)];
  // The lists must come after the spread, to replace whatever it holds for them. Entries are
  // matched by id, so one colleague's added host and another's removed host can both be kept.
  return {
    ...(await resolveConflicts(form, known, stored, texts)),
    areas: rebaseList(form.areas, areas, stored.areas, (one, other) => one.id_KhuVuc === other.id_KhuVuc),
    hosts: rebaseList(form.hosts, hosts, stored.hosts, (one, other) => one.maNS === other.maNS),
  };
};

export const lastDayOf = ({ thoiGian, ngayHetHan }: InvitationForm) => ngayHetHan ?? thoiGian;

/**
 * The expiry is compared by calendar day: a visit at 08:00 may expire on the same date at 00:00.
 * Names made of spaces count as empty.
 */
export const validateInvitation = (form: InvitationForm) =>
  collectErrors({
    nguoiDaiDien: [!form.nguoiDaiDien.trim(), 'Vui lòng nhập người đại diện'],
    thoiGian: [!form.thoiGian.isValid(), 'Vui lòng chọn ngày đến'],
    ngayHetHan: [lastDayOf(form).isBefore(form.thoiGian, 'day'), 'Thư mời hết hạn trước ngày khách đến'],
  });

/**
 * The area is taken out first and then appended, so ticking it twice leaves no duplicate. Choosing
 * 1 in [1, 2] gives [2, 1].
 */
export const withArea = (areas: CustomerAreaItem[], area: CustomerAreaItem, chosen: boolean) => {
  const others = areas.filter(({ id_KhuVuc }) => id_KhuVuc !== area.id_KhuVuc);
  return chosen ? [...others, area] : others;
};

/**
 * Expects a validated form, since `toISOString` throws on an invalid date. The visit is sent as a
 * moment in UTC, so 08:00 at UTC+7 becomes 01:00Z, while the expiry is sent as a plain date. Of
 * each host only the id goes out.
 */
export const invitationToSend = (form: InvitationForm, id_Khach: number): InvitationToSend => ({
  id_Khach,
  nguoiDaiDien: form.nguoiDaiDien.trim(),
  chucVu: form.chucVu.trim(),
  thoiGian: form.thoiGian.toISOString(),
  diaDiem: form.diaDiem.trim(),
  noiDung: form.noiDung.trim(),
  ngayHetHan: lastDayOf(form).format('YYYY-MM-DD'),
  listKhuVuc: form.areas,
  listNguoiTiepKhach: form.hosts.map(({ maNS }) => ({ maNS_TiepKhach: maNS })),
});
