import { actionsOf } from '@/store/actions';

import { type PatrolQuery, type PatrolVisit, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SmartGuardSagas);

export const getPatrolCalendarToday = action('GET_PATROL_CALENDAR_TODAY', (param: PatrolQuery) => ({
  param,
}));
/** From the server alone: the phone's own copy can't tell what became of a visit that got no answer. */
export const readPatrolDay = action('READ_PATROL_DAY', (param: PatrolQuery) => ({ param }));
export const getPatrolCalendar = action('GET_PATROL_CALENDAR', (param: PatrolQuery) => ({ param }));
export const postPatrolCalendar = action(
  'POST_PATROL_CALENDAR',
  (param: PatrolVisit, onSuccess: () => void) => ({ param, onSuccess }),
);
