import { namedStations } from '../qcLine/config';
import type { CumKCS } from '../qcLine/types';
import { kinds } from '../types';
import type { ReportChoice, ReportQuery } from './types';

type Asked = Pick<ReportChoice, 'fromDate' | 'toDate'> & Pick<ReportQuery, 'type' | 'cumKCS'>;

export const queryOf = ({ fromDate, toDate, type, cumKCS }: Asked): ReportQuery => ({
  tuNgay: fromDate,
  denNgay: toDate,
  type,
  cumKCS,
});

/** What a report is about, in a line above it. */
export const aboutOf = (
  { fromDate, toDate, type, cumKCS }: Asked,
  stations: readonly CumKCS[] | undefined,
  ...more: (string | undefined)[]
) =>
  [
    ...more,
    fromDate === toDate ? fromDate : `${fromDate} -> ${toDate}`,
    kinds.find(({ id }) => id === type)?.name,
    namedStations(stations).find(({ id }) => id === cumKCS)?.name,
  ]
    .filter(Boolean)
    .join(' · ');
