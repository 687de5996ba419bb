import { toggled } from '@/utils/common';

import type { CauseSolution } from '../qaLeader/types';

/** The chosen causes, and which of their solutions are to be carried out. */
export interface Causes {
  causes: number[];
  solutions: CauseSolution[];
}

export const noCauses: Causes = { causes: [], solutions: [] };

/** A cause is chosen with all its solutions; those that don't fit are then taken out. */
export function withCause(all: readonly CauseSolution[], { causes }: Causes, cause: number): Causes {
  const chosen = toggled(causes, cause);
  return { causes: chosen, solutions: all.filter(({ id_NguyenNhan }) => chosen.includes(id_NguyenNhan)) };
}

export const withSolution = ({ causes, solutions }: Causes, solution: CauseSolution): Causes => ({
  causes,
  solutions: toggled(solutions, solution),
});
