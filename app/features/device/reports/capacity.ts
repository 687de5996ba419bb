/*
 * Turns a capacity response into a column chart of planned against used space. The lists for the
 * two kinds name their fields differently, so they are first brought to one shape and the chart is
 * then built from that.
 */
import type { ColumnFigure } from '@/components/charts/figure';
import { AppColors } from '@/theme';

import type { Capacity } from './types';

/**
 * `as const` keeps the ids literal, which makes `WarehouseKind` the union 1 | 3.
 */
export const warehouseKinds = [
  { id: 1, name: 'Nguyên liệu' },
  { id: 3, name: 'Thành phẩm' },
] as const;
export type WarehouseKind = (typeof warehouseKinds)[number]['id'];

/** Chart of the warehouse space that was used in each month, compared with the plan. */
export function usedCapacity(kind: WarehouseKind, capacity: Capacity): ColumnFigure {
  // A missing use stays undefined instead of becoming 0: a month with plan 30 and no use gives 30
  // and undefined.
  const months =
    kind === 1
      ? capacity.listSucChuaKhoNPL.map(({ thang, viTri_KeHoach, viTri_SuDung }) => ({
          thang,
          planned: viTri_KeHoach,
          used: viTri_SuDung,
        }))
      : capacity.listSucChuaKhoThanhPham.map(({ thang, soKhoi_KeHoach, soKhoi_SuDung }) => ({
          thang,
          planned: soKhoi_KeHoach,
          used: soKhoi_SuDung,
        }));
  return {
    unit: kind === 1 ? 'Vị trí' : 'm³',
    categories: months.map(({ thang }) => thang),
    series: [
      {
        name: 'Kế hoạch',
        color: AppColors.lightGrey,
        quiet: true,
        values: months.map(({ planned }) => planned),
      },
      { name: 'Sử dụng', color: AppColors.blueFacebook, values: months.map(({ used }) => used) },
    ],
    lying: true,
  };
}
