import { describeExport } from './lineExport';
import { exportUrl } from './services';

const week = { donViID: 101, tuNgay: '15/05/2023', denNgay: '20/05/2023', showType: 1 };

test('a weekly export names its week, one of a range its days', () => {
  expect(describeExport(week, 7)).toEqual({
    name: '7_week_20.xls',
    title: 'Báo cáo QC chuyền tuần 20, loại kiểm: In/EndLine',
  });
  expect(describeExport({ ...week, type: 0, showType: 0 }, 7)).toEqual({
    name: '7_time_range.xls',
    title: 'Báo cáo QC chuyền từ ngày 15/05/2023 đến ngày 20/05/2023, loại kiểm: Inline',
  });
  // The first of January 2027 is still in the last week of 2026.
  expect(describeExport({ ...week, tuNgay: '01/01/2027' }, 7).name).toBe('7_week_53.xls');
});

test.each([
  [undefined, 'null'],
  [0, '0'],
])('the kind %s is asked for as %s', (type, asked) => {
  expect(new URL(exportUrl({ ...week, type })).searchParams.get('type')).toBe(asked);
});
