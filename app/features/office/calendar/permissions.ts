/*
 * Ties the visibility of the calendar tab to the right `calendarUse`.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canUseCalendar = hasRight('calendarUse');
