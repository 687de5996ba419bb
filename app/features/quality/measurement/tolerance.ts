import { readNumber } from '@/utils/numbers';
import { rounded } from '@/utils/rounding';

import type { MeasurePoint } from './types';

/** The size that was typed; undefined where it is missing or no number. */
export const measuredSize = ({ kichCoThucTe }: Pick<MeasurePoint, 'kichCoThucTe'>): number | undefined => {
  const text = String(kichCoThucTe ?? '').trim();
  return text === '' ? undefined : readNumber(text);
};

/** Removes floating-point errors: sizes have only a few decimals. */
const exact = (size: number) => rounded(size, 6);

type Size = Pick<MeasurePoint, 'kichCo' | 'kichCoThucTe' | 'saiSoTren' | 'saiSoDuoi'>;

/** A size on the bound is good, and a tolerance counts whatever its sign. */
export function isOutOfTolerance(point: Size): boolean {
  const size = measuredSize(point);
  if (size === undefined) return false;
  const { kichCo: wanted = 0, saiSoTren, saiSoDuoi } = point;
  return (
    exact(size) > exact(wanted + Math.abs(saiSoTren)) || exact(size) < exact(wanted - Math.abs(saiSoDuoi))
  );
}
