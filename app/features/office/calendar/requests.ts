/*
 * Requests of the calendar, from lists and details to saves, images and room bookings. Plain
 * functions return the promise for callers to await, while `reads`, `readsInBackground` and
 * `deletes` wrap such functions for the detail slice, so an `ask` function serves both uses. Saves
 * are sent as form data put together from shared builders, which keeps the fields common to
 * `create` and `update` in one place. Entries read from the server pass through `notingIds` on
 * their way.
 */
import { Endpoints } from '@/config/endpoints';
import { keptFileUri } from '@/platform/keptFiles';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { noteIds } from './copies';
import { CalendarDetailSlice } from './slice';
import * as T from './types';

const { reads, readsInBackground, deletes } = requestsOf(T.PREFIX, CalendarDetailSlice);

export interface ListQuery extends Pick<
  T.CalendarFilter,
  'from' | 'to' | 'self' | 'showBlank' | 'showBlankOnly' | 'showType'
> {
  /**
   * The filter's `donvi` under the name that the request uses.
   */
  donViID: number | null;
  query: string;
  /**
   * Starts at 1; loading more asks for the page after the one held.
   */
  page: number;
}
/** Remembers the highest ID in a response, which tells new entries from older ones. */
function notingIds<R extends Promise<{ data: T.CalendarEntry[] | T.CalendarEntry | undefined }>>(
  reply: R,
): R {
  // This is a side chain: the caller gets the original promise, so its failures still arrive there
  // and the `catch` silences only this branch. Wrapping and flattening turns a list, a single
  // entry or nothing into one list.
  reply.then(({ data }) => noteIds([data ?? []].flat())).catch(() => {});
  return reply;
}

/** Some people a page, each with all entries; one without any has a row with the id 0. */
export const getList = (query: ListQuery) =>
  notingIds(responseAs<T.CalendarEntry[]>([T.entry], request(Endpoints.CALENDAR_LIST, 'get', query)));

export const getUnits = () =>
  responseAs({ lst_donvi: [T.unit], lst_phongban: [] as unknown[] }, request(Endpoints.DONVI_PHONGBAN_NV));

export const getHolidays = () => responseAs([T.holiday], request(Endpoints.CALENDAR_HOLIDAYS));

export const loadReportChuaNhap2Tuan = requestsOf(T.PREFIX).reads(
  'CALENDAR_REPORT_2_WEEKS',
  (tuan: number, nam: number) =>
    responseAs([T.reportPerson], request(Endpoints.CALENDAR_REPORT_2_WEEKS, 'get', { tuan, nam })),
);

type Parts = Parameters<typeof formBody>[0];

/** When and where it takes place. What has no value isn't sent, and is cleared. */
const planParts = (record: T.CalendarSaveRecord): Parts => [
  ['thoiGianBatDau', record.batDau],
  ['thoiGianKetThuc', record.ketThuc],
  ['lapLai', record.lapLai],
  ['ghiChu', record.ghiChu || null],
  ['thongBao1', record.thongBao1],
  ['thongBao2', record.thongBao2],
  ['ketThucLapLai', record.ketThucLapLai],
  ['roomID', record.roomID || null],
];

/**
 * Each invitee becomes a part of its own under the same name. JSON leaves out undefined values, so
 * a missing `tenChucVu` is sent as null to keep its key.
 */
const inviteParts = ({ invites = [] }: T.CalendarSaveRecord): Parts =>
  invites.map(({ maNS_ID, maNS, hoTen, tenChucVu }) => [
    'invites',
    JSON.stringify({ maNS_ID, maNS, hoTen, tenChucVu: tenChucVu ?? null }),
  ]);

/**
 * The URI of a kept file is worked out here, when the body is built, and takes precedence over
 * `path`.
 */
const imageParts = (images: T.CalendarImage[]): Parts =>
  images.map(({ kept, path = '', filename }) => [
    'images',
    { uri: kept ? keptFileUri(kept) : path, name: filename, type: 'image/jpeg' },
  ]);

/** Some servers take their time. The user doesn't wait for them. */
const patient = { timeout: 120_000 };

/**
 * Photos travel in the same request as the new entry. `update` doesn't send them; for an entry
 * that has an ID they go through `addImages`.
 */
export function create(record: T.CalendarSaveRecord) {
  const body = formBody([
    ['tieuDe', record.tenViec],
    ['diaDiem', record.diaChi],
    ['loai', 0],
    ...planParts(record),
    ...inviteParts(record),
    ...imageParts(record.images),
  ]);
  return request<{ id: number }>(Endpoints.CREATE_CALENDAR, 'post', body, patient);
}

export function update(id: number, record: T.CalendarSaveRecord) {
  // The title is sent under two names, the same two that `savedFields` sets on the entry. The ID
  // stands in the body as well as in the address.
  const body = formBody([
    ['id', id],
    ['tieuDe', record.tenViec],
    ['tenCongViec', record.tenViec],
    ['diaDiem', record.diaChi],
    ...planParts(record),
    ['hoanThanh', record.hoanThanh || null],
    ...inviteParts(record),
  ]);
  return request(fillUrl(Endpoints.UPDATE_CALENDAR, { id }), 'put', body, patient);
}

/**
 * Needs an ID from the server; `submitDelete` withdraws an entry that has none instead of calling
 * for its deletion.
 */
export const remove = (id: number) => request(fillUrl(Endpoints.DELETE_CALENDAR, { id }), 'delete');

type Detail = (T.CalendarEntry & { room?: T.BookingRoomItem | null }) | undefined;
/**
 * The reply may hold no entry, hence undefined in `Detail`; `notingIds` then passes on an empty
 * list.
 */
export const askDetail = (id: number) =>
  notingIds(responseAs<Detail>(maybe(T.entry), request(fillUrl(Endpoints.CALENDAR_DETAIL, { id }))));
export const getCalendarDetail = reads('CALENDAR_DETAIL_GET_DETAILS', askDetail);
/** For an entry that is shown already: it may have been moved since the list was read. */
export const getLatestDetail = readsInBackground('CALENDAR_DETAIL_GET_LATEST', askDetail);

export const askInvites = (id: number) =>
  responseAs<T.CalendarInvitee[]>([T.invitee], request(fillUrl(Endpoints.CALENDAR_INVITES, { id })));
export const getListInvites = readsInBackground('CALENDAR_DETAIL_GET_INVITES', askInvites);

export const askRoom = (id: number) =>
  responseAs<T.BookingRoomItem | undefined>(maybe(T.room), request(fillUrl(Endpoints.CALENDAR_ROOM, { id })));
export const getCalendarRoom = readsInBackground('CALENDAR_DETAIL_GET_ROOM', askRoom);

export const askImages = (id: number) =>
  responseAs([{ id: 0, image: '' }], request(fillUrl(Endpoints.CALENDAR_IMAGES, { id })));
export const getCalendarImages = readsInBackground('CALENDAR_DETAIL_GET_IMAGES', askImages);

/**
 * Uses the same parts as `create`, so field name and file type agree in both requests.
 */
export const addImages = (id: number, images: T.CalendarImage[]) =>
  request<unknown>(fillUrl(Endpoints.CALENDAR_IMAGES, { id }), 'put', formBody(imageParts(images)));

/**
 * The image's ID is appended to the address that also reads and adds images, and `fillUrl` fills
 * in both IDs.
 */
export const deleteCalendarImage = deletes('CALENDAR_DETAIL_DELETE_IMAGE', (id: number, imageID: number) =>
  request<unknown>(fillUrl(`${Endpoints.CALENDAR_IMAGES}/{imageID}`, { id, imageID }), 'delete'),
);

export const getBookingUnits = () => responseAs([T.unit], request(Endpoints.BOOKING_DON_VI));

interface RoomQuery {
  donViID: number;
  /** Entry whose own booking is ignored when checking whether a room is free. */
  idLich?: number | null;
  thoiGianBatDau: string;
  thoiGianKetThuc: string;
}
export const getRooms = (query: RoomQuery) =>
  responseAs<T.BookingRoomItem[]>([T.room], request(Endpoints.BOOKING_ROOMS, 'get', query));

export const getPositions = () => responseAs([T.position], request(Endpoints.CALENDAR_GET_POSITIONS));

/** The positions that are followed; an empty list stands for all. */
export const followPositions = (positions: Pick<T.PositionItem, 'chucVuID' | 'donViID_Cha'>[]) =>
  request(Endpoints.CALENDAR_UPDATE_POSITIONS, 'post', positions);

interface PersonalQuery {
  userID: number;
  tuThang: number;
  tuNam: number;
  denThang: number;
  denNam: number;
  query: string | null;
}
/**
 * The IDs of these entries are noted too, whichever person `userID` stands for.
 */
export const getPersonal = (query: PersonalQuery) =>
  notingIds(responseAs<T.CalendarEntry[]>([T.entry], request(Endpoints.CALENDAR_PERSONAL, 'get', query)));
