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

/** In percent; `undefined` if no points could be reached. */
export const rateOf = ({ tongDiem, tongDiem_BoTieuChi }: Scored) => percentOf(tongDiem, tongDiem_BoTieuChi);

/** Class that follows from the points. */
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

/** The back end's class, in the colour of the class that follows from the points. */
export const badgeByPoints = (audit: Classed): Badge => ({
  xepLoai: audit.xepLoai,
  color: colorOf(classOf(audit)),
});

/** The back end's class or, if there is none, the one that follows from the points; in its own colour. */
export function badgeByClass(audit: Classed): Badge {
  const xepLoai = audit.xepLoai || classOf(audit);
  return { xepLoai: xepLoai ?? '', color: colorOf(xepLoai) };
}

export const percentText = (rate: number) => `${toDecimals(rate, 2)}%`;
