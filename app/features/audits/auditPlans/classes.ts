import { percentOf } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import type { Scale } from './types';

export const EvaluationColor = {
  colorNotEvaluate: '#8080ff',
  colorClassA: '#00c000',
  colorClassB: '#ffff00',
  colorClassC: '#ffa500',
  colorClassD: '#ff0000',
};

type Scored = Scale & { tongDiem: number };

/** In percent; missing where there was nothing to reach. */
export const rateOf = ({ tongDiem, tongDiem_BoTieuChi }: Scored) => percentOf(tongDiem, tongDiem_BoTieuChi);

/** By the points. */
function classOf(audit: Scored) {
  const rate = rateOf(audit);
  if (rate === undefined) return undefined;
  if (rate >= audit.diemA_BoTieuChi) return 'A';
  if (rate >= audit.diemB_BoTieuChi) return 'B';
  return rate >= audit.diemC_BoTieuChi ? 'C' : 'D';
}

/** How the class of an audit is written. */
export interface Badge {
  xepLoai: string;
  /** Missing where the class isn't known. */
  color?: string;
}
type Classed = Scored & { xepLoai: string };

const colors: Record<string, string | undefined> = {
  A: EvaluationColor.colorClassA,
  B: EvaluationColor.colorClassB,
  C: EvaluationColor.colorClassC,
};
const colorOf = (letter: string | undefined) => letter && (colors[letter] ?? EvaluationColor.colorClassD);

/** The class that the back end names, on the colour of its points. */
export const badgeByPoints = (audit: Classed): Badge => ({
  xepLoai: audit.xepLoai,
  color: colorOf(classOf(audit)),
});

/** The class that the back end names on its own colour; that of the points where it names none. */
export function badgeByClass(audit: Classed): Badge {
  const xepLoai = audit.xepLoai || classOf(audit);
  return { xepLoai: xepLoai ?? '', color: colorOf(xepLoai) };
}

export const percentText = (rate: number) => `${toDecimals(rate, 2)}%`;
