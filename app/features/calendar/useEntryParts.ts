import { useReply } from '@/components/hooks/useReply';

import { getCalendarImages, getCalendarRoom, getListInvites } from './actions';
import type { BookingRoomItem, CalendarEntry, CalendarImage, CalendarInvitee } from './types';

const once = { reloads: false };

/** What an entry has besides its own fields; missing until it is loaded, and without network. */
export function useEntryParts(entry: CalendarEntry | undefined) {
  const id = entry?.id;
  const invites = useReply<CalendarInvitee[]>(answer => (id ? getListInvites(id, answer) : undefined), once);
  const room = useReply<BookingRoomItem | null>(
    answer => (id ? getCalendarRoom(id, answer) : undefined),
    once,
  );
  return {
    invites: invites.reply ?? (invites.state === 'loaded' ? [] : undefined),
    /** Null where none is booked. */
    room: room.reply ?? (room.state === 'loaded' ? null : undefined),
    images: useReply<CalendarImage[]>(answer => (id ? getCalendarImages(id, answer) : undefined), once),
  };
}
