/*
 * Declares the three patrol slices with their initial state: a calendar without days, and for
 * guards and administrators separate problem lists, so that neither list overwrites the other.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { Area, PatrolCalendarRecord, PatrolProblemItem } from './types';

export const PatrolCalendarSlice = featureSlice('PatrolCalendar', {
  calendar: {} as PatrolCalendarRecord,
});

export const PatrolProblemSlice = featureSlice('PatrolProblem', {
  listProblem: emptyPage<PatrolProblemItem>(),
});

export const AdminPatrolSlice = featureSlice('AdminPatrol', {
  listProblem: emptyPage<PatrolProblemItem>(),
  listKhuVuc: [] as Area[],
});
