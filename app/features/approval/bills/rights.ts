import type { BillType } from './types';

interface Rights {
  /** Any one of these rights lets the user see the bills. */
  see: number[];
  /** Rights to sign first (`manager`) and second (`director`). */
  manager: number[];
  director: number[];
}

/** The back end grants approval rights by number. */
export const billRights: Record<BillType, Rights> = {
  PXVT: {
    see: [5032, 5033, 5034, 5035, 5036],
    manager: [5032, 5033],
    director: [5034, 5035, 5036],
  },
  PXTP: { see: [5051, 5052, 5053, 5054], manager: [5053], director: [5054] },
};

export const holdsOne = (held: number[], rights: number[]) => rights.some(right => held.includes(right));
