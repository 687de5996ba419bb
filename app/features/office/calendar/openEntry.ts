import { navigate } from '@/navigation/NavigationService';
import type { Day } from '@/utils/dates';

import { proposedStart } from './days';
import { type CalendarEntry, TODO } from './types';

/** To-dos stand in the calendar too, but have a screen of their own. */
export function openEntry(entry: CalendarEntry, listNavigation?: boolean) {
  if (entry.loai === TODO) navigate('TodoDetails', { todo: entry });
  else navigate('CalendarDetail', { calendar: entry, listNavigation });
}

export const newEntryOn = (day: Day) => navigate('CalendarDetail', { pDate: proposedStart(day).valueOf() });
