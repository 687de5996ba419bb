import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/calendar/';

/** The period the calendar lists and how it lists it. Days are written "DD/MM/YYYY". */
export interface CalendarFilter {
  /** A Monday. */
  from: string;
  /** A Sunday. */
  to: string;
  /** First and last day copied into the phone's own calendar. */
  fromDate: string;
  toDate: string;
  /** Only the user's own entries. */
  self: boolean;
  /** Also people without entries, or only those. */
  showBlank: boolean;
  showBlankOnly: boolean;
  /** Unit, by its number; none for all. */
  donvi: number | null;
  /** In which order the people stand: 1 by department, 2 by position. */
  showType: number;
  showColumn: boolean;
  /** Last day of the following period, if that is shown too. */
  to2?: string;
}

/** Both days belong to it. */
export type Period = Pick<CalendarFilter, 'from' | 'to'>;

export interface CalendarPerson {
  userID: number;
  hoTen: string;
  tenChucVu?: string | null;
  maNS?: string;
  maNS_ID?: number;
  avatarUrl?: string | null;
  chucVuID?: number;
}

/** The `loai` of a to-do; a calendar entry has 0. */
export const TODO = 1;

const person = maybe({ userID: 0, hoTen: '' });

/** Fields that the server returns for every calendar item, except its times. */
export const entry = {
  id: 0,
  idLich: 0,
  parent: maybe(0),
  loai: 0,
  tieuDe: maybe(''),
  tenCongViec: maybe(''),
  lapLai: 0,
  userCreate: person,
  userThucHien: person,
  nguoiTao_ID: maybe(0),
  source: maybe(''),
};

/** An item of the work calendar. Moments are epoch milliseconds. */
export interface CalendarEntry {
  /** `null` until the entry is on the server; 0 for rows that aren't entries. */
  id: number | null;
  idLich: number | null;
  /** ID of the entry that this one belongs to; both are deleted together. */
  parent?: number | null;
  loai?: number;
  tieuDe?: string | null;
  /** The title as lists show it. */
  tenCongViec?: string | null;
  diaDiem?: string | null;
  thoiGianBatDau?: number | null;
  thoiGianKetThuc?: number | null;
  /** Start and end on the day it is shown on: an entry of several days, or one that repeats, is shown more than once. */
  thoiGianBatDau_HienThi?: number | string | null;
  thoiGianKetThuc_HienThi?: number | string | null;
  /** Which day of the entry this is, such as "(Ngày 2/3)". */
  note?: string | null;
  /** The day it is shown on, "YYYY-MM-DD", where it has no time. */
  ngay?: string | null;
  /** 0 never, 1 every day, 2 every week, 3 every month, 4 every year. */
  lapLai?: number;
  /** 00:00 of the last day it is repeated on. */
  ketThucLapLai?: number | null;
  thongBao1?: number | null;
  thongBao2?: number | null;
  ghiChu?: string | null;
  hoanThanh?: boolean;
  /** Minutes a day that a to-do takes. */
  thoiGianLam1Ngay?: number;
  userCreate?: CalendarPerson | null;
  /** Person whose calendar contains the entry. */
  userThucHien?: CalendarPerson | null;
  nguoiTao_ID?: number;
  /** "mobile" on what was made in the app. */
  source?: string;
  phongBanID?: number;
  donViID?: number;
  /** "userID,name - position|…" */
  invites?: string | null;
  /** The phone's own number of an entry made in the app: when it was first saved. */
  localID?: number | null;
  isCreate?: boolean;
  /** The user's last save, until the server has it. */
  pendingSave?: CalendarSaveRecord;
  /** Deleted by the user, but an earlier request without a response may have created it on the server. */
  gone?: boolean;
}

export interface CalendarPersonGroup extends CalendarPerson {
  /** Name and position. */
  title: string;
  calendars: CalendarEntry[];
}

export const holiday = {
  /** "YYYY-MM-DD" */
  startDate: '',
  summary: '',
};
export type HolidayItem = typeof holiday;

export const unit = { donViID: 0, tenDonVi: '' };
export type DonViItem = typeof unit;

/** A position within a parent unit, whose people's calendars can be followed. */
export const position = {
  id: 0,
  chucVuID: 0,
  donViID_Cha: 0,
  tenChucVu: '',
  laLanhDao: false,
  isTheoDoi: false,
};
export type PositionItem = typeof position;

/** A unit that owns meeting rooms. */
export type BookingUnitItem = DonViItem;

/** A meeting room as it is in the time asked for. */
export const room = {
  /** 0 on a row that is only a caption. */
  id: 0,
  donViID: maybe(0),
  tenPhongHop: '',
  soGhe_ToiDa: maybe(0),
  /** Without network nobody knows. */
  isTrong: maybe(false),
  /** The booking that takes it. */
  thoiGian_BatDau: maybe(0),
  thoiGian_KetThuc: maybe(0),
};
export type BookingRoomItem = Partial<typeof room> & Pick<typeof room, 'id' | 'tenPhongHop'>;

export const invitee = {
  maNS_ID: 0,
  maNS: '',
  hoTen: '',
  tenChucVu: maybe(''),
  userID: maybe(0),
  /** Whether the invitee comes, and when that was answered. */
  xacNhan: maybe(false),
  thoiGianXacNhan: maybe(0),
};
export type CalendarInvitee = Partial<typeof invitee> & Pick<typeof invitee, 'maNS_ID' | 'maNS' | 'hoTen'>;

export interface CalendarImage {
  id?: number;
  /** Its address on the server. */
  image?: string;
  /** Picked on the phone, and not sent yet. */
  local?: boolean;
  path?: string;
  filename?: string;
  name?: string;
  /** Name of the copy that the phone keeps until there is a network. */
  kept?: string;
}

/** What the editor hands over. Moments are written "DD/MM/YYYY HH:mm", days "DD/MM/YYYY". */
export interface CalendarSaveRecord {
  id: number | null;
  localID: number;
  tenViec: string;
  diaChi: string;
  batDau: string;
  ketThuc: string;
  ghiChu: string;
  thongBao1: string | null;
  thongBao2: string | null;
  hoanThanh: boolean | null;
  lapLai: number;
  ketThucLapLai: string | null;
  /** Missing where they couldn't be loaded: then they stay as the server has them. */
  invites?: CalendarInvitee[];
  /** `null` if no room is chosen; missing if it couldn't be loaded. */
  roomID?: number | null;
  /** The chosen room itself, to show it again before the entry is sent. */
  room?: BookingRoomItem | null;
  /** The photos still to be sent. */
  images: CalendarImage[];
  /** How many the server had before; missing where they couldn't be loaded. */
  photosBefore?: number;
  /** The fields of the form that the user has changed: the others stay as the server has them. Missing, all count. */
  changed?: string[];
}

/** An entry as the user has saved it, on its way to the server. */
export type UnsentEntry = CalendarEntry & {
  pendingSave: CalendarSaveRecord;
  /**
   * Versions that an older version of the app has sent without getting a response: the server may have one of
   * them.
   */
  unanswered?: CalendarSaveRecord[];
};

/** Somebody who entered no work for two weeks. */
export const reportPerson = {
  hoTen: '',
  tenChucVu: '',
  tenPhongBan: '',
  /** Working days without an entry. */
  soNgay: maybe(0),
};
export type ReportPerson = typeof reportPerson;
