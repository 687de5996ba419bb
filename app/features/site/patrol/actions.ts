import { actionsOf } from '@/store/actions';

import { type PatrolQuery, type PatrolVisit, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SmartGuardSagas);

export const getPatrolCalendarToday = action('GET_PATROL_CALENDAR_TODAY', (param: PatrolQuery) => ({
  param,
}));
/**
 * Loads the day only from the server: the persisted copy can't tell whether a visit that got no response was
 * saved.
 */
export const readPatrolDay = action('READ_PATROL_DAY', (param: PatrolQuery) => ({ param }));
export const getPatrolCalendar = action('GET_PATROL_CALENDAR', (param: PatrolQuery) => ({ param }));
export const postPatrolCalendar = action(
  'POST_PATROL_CALENDAR',
  (param: PatrolVisit, onSuccess: () => void) => ({ param, onSuccess }),
);
