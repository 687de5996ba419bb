import type { Figure, Series } from '@/components/charts/figure';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';
import { sameDay } from '@/utils/dates';

import { isFixed } from '../followUp/errors';
import type { HourReport } from './types';

const stacked = (hours: HourReport['mocGio'], ...series: [name: string, color: string, values: number[]][]) =>
  ({
    stacked: true,
    categories: hours.map(({ tenMocGio }) => tenMocGio.toUpperCase()),
    series: series.map(([name, color, values]): Series => ({
      name,
      color,
      values,
      labels: values.map(value => (value ? undefined : '')),
    })),
  }) satisfies Figure;

/** The garments inspected in each hour, by verdict. */
export function hoursFigure({ mocGio }: Pick<HourReport, 'mocGio'>): Figure {
  const { loi, dat } = Strings.screens.quality;
  return stacked(
    mocGio,
    [loi, AppColors.error, mocGio.map(({ kiemLoi }) => kiemLoi)],
    [dat, AppColors.section, mocGio.map(({ kiemDat }) => kiemDat)],
  );
}

/** Repaired at once: on the day and in the hour in which it was found. */
export const isFixedInTime = (error: HourReport['loi'][number]) =>
  isFixed(error) &&
  error.thoiGianSua !== undefined &&
  sameDay(error.thoiGianTao, error.thoiGianSua) &&
  error.mocLoiID === error.mocSuaID;

export function repairsFigure({ mocGio, loi }: HourReport): Figure {
  const { chuaSua, daSua, followErrorHour } = Strings.screens.quality;
  const counts = mocGio.map(({ tenMocGio }) => {
    const found = loi.filter(({ tenMocLoi }) => tenMocLoi === tenMocGio);
    const fixed = found.filter(isFixedInTime).length;
    return { fixed, open: found.length - fixed };
  });
  return {
    title: followErrorHour,
    ...stacked(
      mocGio,
      [chuaSua, AppColors.error, counts.map(({ open }) => open)],
      [daSua, AppColors.yellow2, counts.map(({ fixed }) => fixed)],
    ),
  };
}
