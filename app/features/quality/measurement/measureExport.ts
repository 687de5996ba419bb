import { formatDate, parseDate } from '@/utils/dates';

import { DAY, END_LINE } from '../types';
import type { MeasuredItem } from './types';

/** What the spreadsheet of an item's measurements is called, and the words it is shared with. */
export function describeExport({ danChuyenID, maHang }: MeasuredItem, ngay: string, loaiKiem: number) {
  const isEndLine = loaiKiem === END_LINE;
  const day = formatDate(parseDate(ngay, DAY), 'DD_MM');
  return {
    name: `ts_${danChuyenID}_${day}_${isEndLine ? 'endline' : 'inline'}.xls`,
    title: `Báo cáo kiểm tra thông số ${isEndLine ? 'End-line' : 'In-line'}. Mã hàng: ${maHang}, ngày: ${ngay}`,
  };
}
