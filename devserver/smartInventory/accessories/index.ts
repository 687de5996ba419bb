/*
 * Declares the right updateKhoPL and gives it to one account.
 */
import type { Area } from '../../area';

const hub: Area = () => ({
  rights: ['updateKhoPL'],
  holders: { QEL000203: ['updateKhoPL'] },
});

export const accessories: Area[] = [hub];
