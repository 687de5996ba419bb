import { AppColors } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import type { StockItem } from './types';

/** By item code; a search finds codes that hold it exactly as it was typed. */
export const stockSections = <T extends Pick<StockItem, 'maHang'>>(rows: readonly T[], search: string) =>
  sectionsBy(
    rows.filter(({ maHang }) => maHang && maHang.includes(search)),
    ({ maHang }) => maHang,
  );

/** What has been in stock for too long, in days. */
export const stockAgeStyle = (tuoiTon: number) =>
  tuoiTon > 180 && { backgroundColor: tuoiTon > 365 ? '#ff5732' : AppColors.goldAccent };
