import { parseDate } from '@/utils/dates';

import { IN_LINE } from '../types';
import type { LineExport } from './types';

const WEEKLY = 1;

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
  const week = parseDate(tuNgay, 'DD/MM/YYYY')?.isoWeek();
  return { name: `${now}_week_${week}.xls`, title: `Báo cáo QC chuyền tuần ${week}, ${kind}` };
}
