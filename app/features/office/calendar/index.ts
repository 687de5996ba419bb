/*
 * Describes the calendar to the app in one `Feature` object: slices, texts, routes, tab,
 * notification rule and the hooks for going online and coming home. The global `App` declarations
 * add the matching state, texts and route parameters to the types, so their names have to agree
 * with those in the object. Screens are imported on demand, as is `./unsent` for the check for
 * queued work.
 */
import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { getCalendarConfig, syncCalendarOffline } from './actions';
import { canUseCalendar } from './permissions';
import { CalendarDetailSlice, CalendarSlice } from './slice';
import { texts } from './texts';
import type { CalendarEntry, CalendarPerson } from './types';

/**
 * Serves at run time and, through `typeof`, as the source of the global `State`, so a slice added
 * here is typed there as well.
 */
const slices = [CalendarSlice, CalendarDetailSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      calendar: typeof texts;
    }
    interface Routes {
      Calendar: undefined;
      CalendarDetail:
        | {
            /** The entry to show; for a new one, `pDate` proposes when it begins. */
            calendar?: CalendarEntry;
            notiData?: { id: number | string; tenCongViec?: string };
            /** In epoch milliseconds. */
            pDate?: number;
            /** Opened from the week list. */
            listNavigation?: boolean;
          }
        | undefined;
      CalendarPersonal: Pick<CalendarPerson, 'userID' | 'hoTen' | 'maNS' | 'maNS_ID' | 'tenChucVu'>;
      CalendarReport: undefined;
    }
  }
}

const opens: NotificationRule = {
  is: ['calendar'],
  route: 'CalendarDetail',
  // Passes only the ID and title, so the screen opens without a `calendar`; `records` then takes
  // the ID from `notiData`.
  params: ({ id, tenCongViec }) => ({ notiData: { id, tenCongViec } }),
};

export const calendar: Feature = {
  key: 'office/calendar',
  slices,
  texts: { calendar: texts },
  records: { CalendarDetail: ({ calendar: entry, notiData }) => entry?.id ?? notiData?.id },
  routes: {
    CalendarDetail: () => import('./screens/CalendarDetail'),
    CalendarPersonal: () => import('./screens/CalendarPersonal'),
    CalendarReport: () => import('./screens/CalendarReport'),
  },
  functions: [{ name: 'Lịch làm việc', screen: 'Calendar', image: 'iconCalendar' }],
  tabs: [
    {
      name: 'Calendar',
      position: 3,
      visible: canUseCalendar,
      label: 'Lịch',
      icon: { set: 'fa', name: 'calendar', grow: -2 },
      // `Calendar` is loaded as a tab and therefore has no loader in `routes`, although its
      // parameters are declared with the others.
      screen: () => import('./screens/Calendar'),
    },
  ],
  notifications: { push: [opens], list: [opens] },
  whenOnline: () => [syncCalendarOffline()],
  // Also syncs here: requests can fail although the phone never went offline, and `whenOnline` isn't called
  // then.
  whenHome: () => [getCalendarConfig(), syncCalendarOffline()],
  unsent: { title: 'Lịch', isThere: async () => (await import('./unsent')).holdsUnsent() },
};
