import { sectionsBy } from '@/utils/sectionsBy';

import type { Loi } from './types';

export const byCause = (defects: readonly Loi[]) =>
  sectionsBy(defects, defect => defect.ten_Loi_NguyenNhan_TV);

export const found = (defects: readonly Loi[]) => defects.filter(({ isError }) => isError);

/** Selects or deselects a defect, under each cause that it is listed for. */
export const toggled = (defects: readonly Loi[], { ma_Loi, isError }: Loi): Loi[] =>
  defects.map(defect => (defect.ma_Loi === ma_Loi ? { ...defect, isError: !isError } : defect));
