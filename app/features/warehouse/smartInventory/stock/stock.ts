import { AppColors } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import type { StockItem } from './types';

/** Sections by item code. A search finds codes that contain its text; case matters. */
export const stockSections = <T extends Pick<StockItem, 'maHang'>>(rows: readonly T[], search: string) =>
  sectionsBy(
    rows.filter(({ maHang }) => maHang && maHang.includes(search)),
    ({ maHang }) => maHang,
  );

/** Highlights stock that is too old; `tuoiTon` is its age in days. */
export const stockAgeStyle = (tuoiTon: number) =>
  tuoiTon > 180 && { backgroundColor: tuoiTon > 365 ? '#ff5732' : AppColors.goldAccent };
