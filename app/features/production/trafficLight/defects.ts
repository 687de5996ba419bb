import { sectionsBy } from '@/utils/sectionsBy';

import type { Loi } from './types';

export const byCause = (defects: readonly Loi[]) =>
  sectionsBy(defects, defect => defect.ten_Loi_NguyenNhan_TV);

export const found = (defects: readonly Loi[]) => defects.filter(({ isError }) => isError);

/** Ticks a defect or takes the tick back, under each cause that has it. */
export const toggled = (defects: readonly Loi[], { ma_Loi, isError }: Loi): Loi[] =>
  defects.map(defect => (defect.ma_Loi === ma_Loi ? { ...defect, isError: !isError } : defect));
