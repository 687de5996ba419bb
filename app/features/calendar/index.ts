import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../manifest';
import { CalendarSlice } from './slice';

const slices = { CalendarReducer: CalendarSlice };

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

export const calendar: Feature = { key: 'calendar', slices };
