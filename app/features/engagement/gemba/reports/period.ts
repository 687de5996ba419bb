import type { GembaKind } from '../types';

/** What a report is about. Week 0 is the whole year. */
export interface ReportQuery {
  week: number;
  year: number;
  kind: GembaKind;
}

export interface ReportProps extends ReportQuery {
  search: string;
}
