/*
 * Turns an audit's points into a percentage, that percentage into a class colour, and a rate into
 * text. A rate that is missing gives no colour, so callers have to cope with undefined.
 */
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

/** By the points, whatever class the back end names. */
export function classColorOf(audit: Scored): string | undefined {
  const rate = rateOf(audit);
  if (rate === undefined) return undefined;
  // Limits are inclusive and tested from the highest down: with A at 90 and B at 80, a rate of 90
  // is A and 89.9 is B.
  if (rate >= audit.diemA_BoTieuChi) return EvaluationColor.colorClassA;
  if (rate >= audit.diemB_BoTieuChi) return EvaluationColor.colorClassB;
  return rate >= audit.diemC_BoTieuChi ? EvaluationColor.colorClassC : EvaluationColor.colorClassD;
}

export const percentText = (rate: number) => `${toDecimals(rate, 2)}%`;
