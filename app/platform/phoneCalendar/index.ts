import {
  CalendarAccessLevel,
  createCalendar,
  EntityTypes,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';

import { AppColors } from '@/theme';

import type { HeldEvent, PhoneEvent } from './types';

const NAME = 'vn.qel.office';
const TITLE = 'QELOffice';

/** Asks to read and write. */
export const requestCalendarPermission = async () => (await requestCalendarPermissions()).granted;

/** The events of every calendar that can be changed. */
export async function eventsBetween(start: number, end: number): Promise<HeldEvent[]> {
  const calendars = (await getCalendars(EntityTypes.EVENT)).filter(calendar => calendar.allowsModifications);
  const events = calendars.map(calendar => calendar.listEvents(new Date(start), new Date(end)));
  return (await Promise.all(events)).flat();
}

/** Android has no default calendar, and some phones have none at all: the app keeps its own there. */
async function targetCalendar() {
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const own = (await getCalendars()).find(({ name }) => name === NAME);
  return (
    own ??
    createCalendar({
      name: NAME,
      title: TITLE,
      color: AppColors.secondary2,
      source: { isLocalAccount: true, name: TITLE, type: 'LOCAL' },
      ownerAccount: TITLE,
      accessLevel: CalendarAccessLevel.OWNER,
    })
  );
}

export async function addEvent({ start, end, ...details }: PhoneEvent) {
  const calendar = await targetCalendar();
  // Android doesn't list the events of a hidden calendar: they would pile up there, never deleted.
  if (calendar.isVisible === false) return;
  await calendar.createEvent({ ...details, startDate: new Date(start), endDate: new Date(end) });
}
