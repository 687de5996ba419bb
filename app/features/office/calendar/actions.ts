import { actionsOf } from '@/store/actions';

import { CalendarDetailSlice, CalendarSlice } from './slice';
import * as T from './types';

const action = actionsOf(T.PREFIX, async () => (await import('./sagas')).CalendarSagas);

export const { updateCalendarState } = CalendarSlice.actions;

export const { showCalendarDetailsError } = CalendarDetailSlice.actions;

type Answer<V = void> = ((value: V) => void) | null;

const asking = <V>(name: string) => action(name, (onSuccess?: Answer<V>) => ({ onSuccess }));
const askingOf = <V>(name: string) =>
  action(name, (id: number, onSuccess?: Answer<V>) => ({ id, onSuccess }));

export const getDonViPhongBanNghiepVu = asking<{ lstDV: T.DonViItem[]; lstPB: T.PhongBanItem[] }>(
  'CALENDAR_GET_DONVI_PHONGBAN',
);
export const getListCalendarsV2 = action(
  'CALENDAR_GET_LIST_V2',
  (loadMore: boolean = false, query?: string, onSuccess: Answer = null) => ({ loadMore, query, onSuccess }),
);
export const getListHolidays = asking('CALENDAR_GET_HOLIDAYS');
export const changeFilter = action('CALENDAR_FILTER_CHANGE', (filter: T.CalendarFilter) => ({ filter }));
export const changeFilterV2 = action('CALENDAR_FILTER_CHANGE_V2', (filter: T.CalendarFilter) => ({ filter }));
export const deleteCalendar = action('CALENDAR_DELETE_ITEM', (id: number, onSuccess?: Answer) => ({
  id,
  onSuccess,
}));
export const saveCalendarConfig = action(
  'CALENDAR_SAVE_CONFIG',
  (self: boolean, donViID: number | null, onSuccess?: Answer) => ({ self, donViID, onSuccess }),
);
export const getCalendarConfig = asking('CALENDAR_GET_CONFIG');
export const syncCalendarOffline = action('CALENDAR_SYNC_OFFLINE');

/** The people who can be invited. */
export const getListUsersGiaoViec = asking<T.CalendarInvitee[]>('CALENDAR_DETAIL_USERS_ASSIGN');
export const getListInvites = askingOf<T.CalendarInvitee[]>('CALENDAR_DETAIL_GET_INVITES');
export const getCalendarRoom = askingOf<T.BookingRoomItem | null>('CALENDAR_DETAIL_GET_ROOM');
export const getCalendarImages = askingOf<T.CalendarImage[]>('CALENDAR_DETAIL_GET_IMAGES');
export const addCalendarImages = action(
  'CALENDAR_DETAIL_ADD_IMAGES',
  (id: number, images: T.CalendarImage[], onSuccess?: Answer<T.CalendarImage[]>) => ({
    id,
    images,
    onSuccess,
  }),
);
export const deleteCalendarImage = action(
  'CALENDAR_DETAIL_DELETE_IMAGE',
  (id: number, imageID: number, onSuccess?: Answer) => ({ id, imageID, onSuccess }),
);
export const getCalendarDetail = askingOf<T.CalendarEntry & { room?: T.BookingRoomItem | null }>(
  'CALENDAR_DETAIL_GET_DETAILS',
);

export const submitCreate = action(
  'CALENDAR_DETAIL_SUBMIT_CREATE',
  (calendar: T.CalendarSaveRecord, onSuccess: Answer<T.CalendarEntry> = null) => ({ calendar, onSuccess }),
);
export const submitUpdate = action(
  'CALENDAR_DETAIL_SUBMIT_UPDATE',
  (calendar: T.UnsentEntry, onSuccess: Answer<T.CalendarEntry> = null) => ({ calendar, onSuccess }),
);
/** An entry the server doesn't know yet is named by its `localID`. */
export const submitDelete = action(
  'CALENDAR_DETAIL_SUBMIT_DELETE',
  (id: number | null, onSuccess: Answer = null, localID: number | null = null) => ({
    id,
    onSuccess,
    localID,
  }),
);

export const loadListChucVuPhongBan = asking<T.PositionItem[]>('CALENDAR_GET_CHUCVU_PHONGBAN');
export const updateListChucVuPhongBanTheoDoi = action(
  'CALENDAR_UPDATE_CHUCVU_PHONGBAN',
  (list: T.PositionItem[], onSuccess?: Answer<T.PositionItem[]>) => ({ list, onSuccess }),
);

/** Somebody's entries from one month to another. */
export const loadUserCalendar = action(
  'CALENDAR_USER_GET_LIST',
  (
    userID: number,
    tuThang: number,
    tuNam: number,
    denThang: number,
    denNam: number,
    query: string | null,
    onSuccess: Answer<T.CalendarEntry[]>,
  ) => ({ userID, tuThang, tuNam, denThang, denNam, query, onSuccess }),
);

export const loadListDonViCha = asking<T.BookingUnitItem[]>('CALENDAR_LIST_PARENT_BRANCH');
export const loadListRooms = action(
  'CALENDAR_LIST_ROOMS',
  (
    donViID: number,
    idLich: number | null | undefined,
    thoiGianBatDau: string,
    thoiGianKetThuc: string,
    onSuccess: Answer<T.BookingRoomItem[]>,
  ) => ({ donViID, idLich, thoiGianBatDau, thoiGianKetThuc, onSuccess }),
);
export const loadReportChuaNhap2Tuan = action(
  'CALENDAR_REPORT_2_WEEKS',
  (tuan: number, nam: number, onSuccess: Answer<T.ReportPerson[]>) => ({ tuan, nam, onSuccess }),
);
