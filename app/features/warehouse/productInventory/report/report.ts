import type { PieFigure } from '@/components/charts/figure';
import { fillColor } from '@/components/locations/FillBar';
import { AppColors } from '@/theme';

import type { ViTriSuDungItem } from './types';

/** Fill levels in percent at which the colour changes, as on the diagram. */
const HALF = 49;
const FULL = 90;

/** Chart with the numbers of locations that are empty, have room, are more than half full or nearly full. */
export function locationsFigure(locations: readonly ViTriSuDungItem[]): PieFigure {
  const fills = locations.flatMap(({ phanTram }) => phanTram ?? []);
  const between = (above: number, upTo: number) => fills.filter(fill => fill > above && fill <= upTo).length;
  const slices = [
    { name: 'Trống', value: between(-Infinity, 0), color: AppColors.lightGrey },
    { name: 'Còn nhiều chỗ', value: between(0, HALF), color: fillColor(HALF, HALF) },
    { name: 'Quá nửa', value: between(HALF, FULL), color: fillColor(FULL, HALF) },
    { name: 'Gần đầy', value: between(FULL, Infinity), color: fillColor(Infinity, HALF) },
  ];
  return { slices: fills.length ? slices.filter(({ value }) => value > 0) : [], ring: true };
}

/** Number of weeks in so many months. */
export const weeksOf = (months: number) => Math.round((months * 52) / 12);
