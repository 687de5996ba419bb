import { randomID } from '@/utils/ids';

import type { HeldEvent, PhoneEvent } from './types';

/** A browser has no calendar; tests look here at what a phone's would hold. */
const KEY = 'phoneCalendar';

interface StoredEvent extends PhoneEvent {
  id: string;
}

const write = (events: StoredEvent[]) => localStorage.setItem(KEY, JSON.stringify(events));

const phoneEvents = (): StoredEvent[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');

export const requestCalendarPermission = async () => true;

export const eventsBetween = async (start: number, end: number): Promise<HeldEvent[]> =>
  phoneEvents()
    .filter(event => event.start <= end && event.end >= start)
    .map(({ id, title, notes }) => ({
      title,
      notes,
      delete: async () => write(phoneEvents().filter(event => event.id !== id)),
    }));

export const addEvent = async (event: PhoneEvent) => write([...phoneEvents(), { ...event, id: randomID() }]);
