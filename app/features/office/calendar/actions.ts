/*
 * Defines the actions by which screens ask for calendar data and send changes. Each creator only
 * packs its arguments into a payload; the work is left to the CalendarSagas given to `actionsOf`.
 * Results can come back through an `onSuccess` callback in the payload, whose type names the value
 * it receives.
 */
import { actionsOf } from '@/store/actions';

import { CalendarDetailSlice, CalendarSlice } from './slice';
import * as T from './types';

/**
 * The sagas are imported inside the function, so their module isn't loaded along with this one.
 */
const action = actionsOf(T.PREFIX, async () => (await import('./sagas')).CalendarSagas);

export const { updateCalendarState } = CalendarSlice.actions;

export const { showCalendarDetailsError } = CalendarDetailSlice.actions;

/**
 * Null stands for a caller that wants no answer.
 */
type Answer<V = void> = ((value: V) => void) | null;

/**
 * Builds creators whose sole argument is the callback, which lets getListUsersGiaoViec be handed
 * to useFetch as it is. The callback may be left out: RoomFields calls loadListDonViCha() and
 * reads the units from the store.
 */
const asking = <V>(name: string) => action(name, (onSuccess?: Answer<V>) => ({ onSuccess }));

export const getDonViPhongBanNghiepVu = asking<{ lstDV: T.DonViItem[]; lstPB: unknown[] }>(
  'CALENDAR_GET_DONVI_PHONGBAN',
);
/**
 * Called without arguments, it asks for the list with loadMore false and no query.
 */
export const getListCalendarsV2 = action(
  'CALENDAR_GET_LIST_V2',
  (loadMore: boolean = false, query?: string, onSuccess: Answer = null) => ({ loadMore, query, onSuccess }),
);
export const getListHolidays = asking('CALENDAR_GET_HOLIDAYS');
export const changeFilterV2 = action('CALENDAR_FILTER_CHANGE_V2', (filter: T.CalendarFilter) => ({ filter }));
export const getCalendarConfig = asking('CALENDAR_GET_CONFIG');
export const syncCalendarOffline = action('CALENDAR_SYNC_OFFLINE');

/** The people who can be invited. */
export const getListUsersGiaoViec = asking<T.CalendarInvitee[]>('CALENDAR_DETAIL_USERS_ASSIGN');

export const submitCreate = action(
  'CALENDAR_DETAIL_SUBMIT_CREATE',
  (calendar: T.CalendarSaveRecord, onSuccess: Answer<T.CalendarEntry> = null) => ({ calendar, onSuccess }),
);
/**
 * Takes another type than submitCreate, but both answer with a CalendarEntry.
 */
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
/**
 * Both times are text that the caller has already formatted; RoomFields uses TIME for it. idLich
 * is the entry whose own booking shouldn't make a room look taken.
 */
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
