/*
 * Takes a deleted entry or to-do out of the grouped week list, the paged results and both to-do
 * lists. The paged results are filtered as well as the groups, because `loadPage` builds the
 * groups anew from them.
 */
import { put, select } from '@/store/effects';
import { withoutRow } from '@/store/pagedList';

import { updateListTodoState } from '../todo/slice';
import { updateCalendarState } from './slice';
import type { CalendarEntry } from './types';
import { relist } from './unsent';
import { isGoneWith, withoutEntry } from './weekList';

/** An entry or to-do that was deleted leaves every list, with what belongs to it. */
export function* leaveLists(gone: Pick<CalendarEntry, 'id' | 'localID'>) {
  yield* relist(groups => withoutEntry(groups, gone));
  const { calendar } = yield* select(state => state.CalendarReducer);
  const results = calendar.results.filter(row => !isGoneWith(gone, row));
  yield* put(updateCalendarState({ calendar: { ...calendar, results } }));

  const { assigned, delivered } = yield* select(state => state.TodoReducer);
  const [toMe, byMe] = [assigned, delivered].map(list => withoutRow(list, gone.id));
  yield* put(updateListTodoState({ assigned: toMe, delivered: byMe }));
}
