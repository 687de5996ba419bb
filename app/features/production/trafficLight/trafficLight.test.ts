import { byCause, found, toggled } from './defects';
import type { Loi } from './types';

const defect = (ma_Loi: number, cause: string) =>
  ({ ma_Loi, ten_Loi_TV: `Lỗi ${ma_Loi}`, ten_Loi_NguyenNhan_TV: cause }) as Loi;

test('ticks and counts a defect under each of its causes, and unticks it there too', () => {
  const defects = [defect(1, 'Máy'), defect(2, 'Thao tác'), defect(1, 'Thao tác'), defect(3, 'Máy')];
  const counts = (list: Loi[]) => byCause(list).map(({ title, data }) => [title, found(data).length]);
  const ticked = toggled(defects, defects[2]);
  expect(counts(ticked)).toEqual([
    ['Máy', 1],
    ['Thao tác', 1],
  ]);
  expect(found(toggled(ticked, ticked[0]))).toEqual([]);
});
