import { type FetchResult, unknownText, useFetch } from '@/components/hooks/useFetch';

import { getCalendarImages, getCalendarRoom, getListInvites } from './requests';
import type { CalendarEntry, CalendarImage, CalendarInvitee } from './types';

const once = { reloads: false };

/** What an entry has besides its own fields; each is missing until it is known. */
export function useEntryParts(entry: CalendarEntry | undefined) {
  const id = entry?.id;
  const invites = useFetch(id ? getListInvites(id) : undefined, once);
  const room = useFetch(id ? getCalendarRoom(id) : undefined, once);
  const images = useFetch(id ? getCalendarImages(id) : undefined, once);
  const known = <T, None>({ data, state }: Pick<FetchResult<T>, 'data' | 'state'>, none: None) =>
    data ?? (!id || state === 'loaded' ? none : undefined);
  return {
    invites: known(invites, [] as CalendarInvitee[]),
    /** Null where none is booked. */
    room: known(room, null),
    images: known(images, [] as CalendarImage[]),
    changeImages: images.change,
    /** Texts shown in place of missing parts. */
    unknown: {
      invites: unknownText(invites),
      room: unknownText(room),
      images: unknownText(images),
    },
    /** Another try for those that failed. */
    retry: () => [invites, room, images].forEach(({ state, reload }) => state === 'failed' && reload()),
  };
}
