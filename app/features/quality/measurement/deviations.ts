import { rounded } from '@/utils/rounding';

import type { PointOfMeasure } from './types';

/** A step by which garments differ from the size they should have. */
export interface Deviation {
  id: number;
  name: string;
  value: number;
}

type Step = [name: string, value: number];

const above = (steps: Step[]): Deviation[] => steps.map(([name, value], id) => ({ id, name, value }));
const below = (steps: Step[]) => above(steps.map(([name, value]) => [`-${name}`, -value]));

const cm = [0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1, 2, 3, 4, 5].map((value): Step => [
  String(value),
  value,
]);
const inch = ['1/8', '1/4', '3/8', '1/2', '5/8', '3/4', '7/8', '1.0'].map((name, index): Step => [
  name,
  (index + 1) / 8,
]);

export const minusCM = below(cm);
export const plusCM = above(cm);
export const minusInch = below(inch);
export const plusInch = above(inch);

export const deviationsOf = ({ donViTinh }: Pick<PointOfMeasure, 'donViTinh'>) =>
  donViTinh === 'inch' ? [minusInch, plusInch] : [minusCM, plusCM];

/** The size of a garment that is off by so much. */
export const sizeWith = ({ kichCo = 0 }: Pick<PointOfMeasure, 'kichCo'>, { value }: Deviation) =>
  rounded(kichCo + value);
