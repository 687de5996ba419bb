import dayjs, { parseDate } from '@/utils/dates';

import { DAY, IN_LINE } from '../types';
import type { LineExport, ReportChoice } from './types';

const WEEKLY = 1;
const OF_DAYS = 0;

type Period = Pick<LineExport, 'tuNgay' | 'denNgay' | 'showType'>;

/** The spreadsheets of a report: on the whole week in which it ends, or on its days alone. */
export function offeredExports({ fromDate, toDate }: ReportChoice): (Period & { text: string })[] {
  const end = dayjs(toDate, DAY);
  const [monday, sunday] = [end.startOf('isoWeek'), end.endOf('isoWeek')];
  return [
    {
      tuNgay: monday.format(DAY),
      denNgay: sunday.format(DAY),
      showType: WEEKLY,
      text: `Tuần ${end.isoWeek()} (${monday.format('DD/MM')} - ${sunday.format('DD/MM')})`,
    },
    {
      tuNgay: fromDate,
      denNgay: toDate,
      showType: OF_DAYS,
      text: `Từ ${fromDate} đến ${toDate}`,
    },
  ];
}

const kindOf = (type: LineExport['type']) => {
  if (type == null) return 'In/EndLine';
  return type === IN_LINE ? 'Inline' : 'Endline';
};

/** What a unit's spreadsheet is called, and the words it is shared with. */
export function describeExport({ tuNgay, denNgay, type, showType }: LineExport, now = Date.now()) {
  const kind = `loại kiểm: ${kindOf(type)}`;
  if (showType !== WEEKLY)
    return {
      name: `${now}_time_range.xls`,
      title: `Báo cáo QC chuyền từ ngày ${tuNgay} đến ngày ${denNgay}, ${kind}`,
    };
  const week = parseDate(tuNgay, DAY)?.isoWeek();
  return { name: `${now}_week_${week}.xls`, title: `Báo cáo QC chuyền tuần ${week}, ${kind}` };
}
