import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type Area, type PatrolCalendarRecord, type PatrolProblemItem, PREFIX } from './types';

export const PatrolCalendarSlice = featureSlice('PatrolCalendar', PREFIX, 'PATROL_CALENDAR', {
  calendar: {} as PatrolCalendarRecord,
});

export const PatrolProblemSlice = featureSlice('PatrolProblem', PREFIX, 'PATROL_PROBLEM', {
  listProblem: emptyPage<PatrolProblemItem>(),
});

export const AdminPatrolSlice = featureSlice('AdminPatrol', PREFIX, 'ADMIN_PATROL', {
  listProblem: emptyPage<PatrolProblemItem>(),
  listKhuVuc: [] as Area[],
});
