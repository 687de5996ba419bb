import type { CalendarEntry } from '@/features/office/calendar/types';
import type { TodoFile } from '@/features/office/todo/types';

import { shared } from '../../area';
import { colleagues, customers, items, type Person } from '../../company';
import { day, pick, times } from '../../demo';
import { records } from '../../records';

/** A calendar entry, or a to-do if `loai` is 1. The subtasks of a to-do are rows with its ID as `parent`. */
export interface CalendarRow extends Pick<
  CalendarEntry,
  'diaDiem' | 'lapLai' | 'ketThucLapLai' | 'thongBao1' | 'ghiChu' | 'hoanThanh' | 'thoiGianLam1Ngay'
> {
  id: number;
  parent: number;
  loai: number;
  tieuDe: string;
  /** In epoch milliseconds, as all times here. */
  thoiGianBatDau: number;
  thoiGianKetThuc: number;
  /** `userID` of the creator. All people in this record are given by their `userID`. */
  nguoiTao: number;
  /** People in whose calendars the entry appears. */
  nguoiThucHien: number[];
  /** Replies of the invited people. */
  xacNhan: Record<number, { xacNhan: boolean; thoiGianXacNhan: number }>;
  images: { id: number; image: string }[];

  // Only for to-dos.
  tinhTrang?: number;
  thoiGianHoanThanh?: number | null;
  thoiGianXacNhan?: number | null;
  files?: TodoFile[];
}

const at = (offset: number, hour: number, minute = 0) =>
  new Date(day(offset, hour)).getTime() + minute * 60_000;

/** True for people whose position has a calendar. */
export const hasCalendar = ({ maChucVu }: Person) => !['CN', 'CNM', 'NB', 'CD'].includes(maChucVu);

const planners = colleagues.filter(hasCalendar);

const titles = [
  (n: number) => `Duyệt mẫu ${pick(items, n).maHang} với khách ${pick(customers, n)}`,
  (n: number) => `Họp tiến độ mã hàng ${pick(items, n + 3).maHang}`,
  () => 'Kiểm tra an toàn máy móc chuyền may',
  (n: number) => `Làm việc với khách ${pick(customers, n + 1)}`,
  () => 'Đào tạo công nhân mới',
  () => 'Kiểm kê kho nguyên phụ liệu',
  () => 'Đánh giá chất lượng nội bộ',
];

function entry(id: number): CalendarRow {
  const maker = pick(planners, id);
  const start = at((id % 15) - 4, 8 + (id % 4) * 2, (id % 2) * 30);
  // Some entries last for days.
  const length = id % 11 === 0 ? 50 * 60 : pick([60, 90, 120, 45], id);
  const isWeekly = id % 13 === 0;
  return {
    id,
    parent: 0,
    loai: 0,
    tieuDe: pick(titles, id)(id),
    thoiGianBatDau: start,
    thoiGianKetThuc: start + length * 60_000,
    lapLai: isWeekly ? 2 : 0,
    ketThucLapLai: isWeekly ? at(60, 0) : null,
    thongBao1: id % 3 ? null : start - 15 * 60_000,
    hoanThanh: false,
    nguoiTao: maker.userID,
    nguoiThucHien: [maker.userID, ...(id % 4 ? [] : [pick(planners, id + 5).userID])],
    xacNhan: {},
    images: [],
  };
}

/** Rows of the calendar, which the to-dos' area shares. */
export const calendarRows = shared(accounts => {
  const all = times(48, entry);
  /** The weekly meeting, which is in everybody's calendar. */
  const meeting = all[3];
  Object.assign(meeting, {
    tieuDe: 'Họp giao ban tuần',
    thoiGianBatDau: at(1, 8),
    thoiGianKetThuc: at(1, 8, 45),
    nguoiThucHien: [
      meeting.nguoiTao,
      ...accounts.people.filter(hasCalendar).map(({ userID }) => userID),
    ].filter((userID, index, people) => people.indexOf(userID) === index),
  } satisfies Partial<CalendarRow>);
  return records(all, 'id', 'CAL_404', 'Không tìm thấy lịch');
});

/** Removes a row together with its subtasks. */
export function removeRow(rows: ReturnType<typeof calendarRows>, id: number) {
  rows.remove(id);
  for (const child of rows.all.filter(({ parent }) => parent === id)) rows.remove(child.id);
}
