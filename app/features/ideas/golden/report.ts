import type { Period } from '@/components/dates/PeriodSheet';
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import dayjs from '@/utils/dates';

import { PREFIX } from './types';

/** Value of `results` if the mail was sent. */
export const SENT = 1;

interface ReportQuery {
  /** Missing for all branches. */
  maChiNhanh?: string;
  from: string;
  to: string;
  /** Period as the report shows it; "all" without a limit. */
  dateRange: string;
  /** Several addresses with commas between them. */
  toMail: string;
}

const { sends } = requestsOf(PREFIX);

/** The back end mails the report; the app itself gets none. */
export const onExportReportIdea = sends('IDEA_V2_REPORT_EMAIL', (query: ReportQuery) =>
  responseAs({ results: 0 }, request(Endpoints.HRM_IDEA_REPORT, 'get', query, { changes: true })),
);

export const withoutBlanks = (addresses: string) => addresses.replace(/\s/g, '');

export function reportQuery(period: Period | undefined, maChiNhanh: string | undefined, email: string) {
  const { from, to } = period ?? { from: dayjs(), to: dayjs() };
  const written = [from, to].map(day => day.format('DD/MM/YYYY')).join('  ->  ');
  return {
    maChiNhanh,
    from: from.format('YYYY-MM-DD'),
    to: to.format('YYYY-MM-DD'),
    dateRange: period ? written : 'all',
    toMail: withoutBlanks(email),
  };
}
