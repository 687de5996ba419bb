import type { Period } from '@/components/dates/PeriodSheet';
import dayjs, { type Day, sameDay } from '@/utils/dates';

import type { AuditedUnit, ListedAudit } from './types';

/** The starts of its days; the last one belongs to it. */
export function daysOf({ from, to }: Period): Day[] {
  const first = dayjs(from).startOf('day');
  const count = dayjs(to).startOf('day').diff(first, 'day') + 1;
  return Array.from({ length: count }, (_, index) => first.add(index, 'day'));
}

/** The first audit that the back end names for a unit and day. */
export const auditIn = (audits: readonly ListedAudit[] = [], { donViID }: AuditedUnit, day: Day) =>
  audits.find(audit => audit.donViID === donViID && sameDay(audit.ngayKiemTra, day));
