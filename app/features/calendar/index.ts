import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { getCalendarConfig, syncCalendarOffline } from './actions';
import { CalendarDetailSlice, CalendarSlice, CalendarsSlice } from './slice';

const slices = {
  CalendarsReducer: CalendarsSlice,
  CalendarReducer: CalendarSlice,
  CalendarDetailReducer: CalendarDetailSlice,
};

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const calendar: Feature = {
  key: 'calendar',
  slices,
  whenOnline: () => [syncCalendarOffline()],
  // What no server answered may have been sent over a connection that never went away.
  whenHome: () => [getCalendarConfig(), syncCalendarOffline()],
  unsent: async () => (await import('./unsent')).holdsUnsent(),
};
