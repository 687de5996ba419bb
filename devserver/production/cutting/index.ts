/*
 * Gathers the areas of cutting into one list. The first of them has no routes and only gives three
 * rights to one holder.
 */
import type { Area } from '../../area';
import { issue } from './issue';
import { matching } from './matching';
import { plans } from './plans';
import { progress } from './progress';
import { quality } from './quality';
import { spreading } from './spreading';

const rights: Area = () => ({
  holders: { QEL000426: ['cuttingProgressView', 'cuttingProgressAdd', 'cutBTPView'] },
});

export const cutting: Area[] = [rights, plans, spreading, progress, matching, issue, quality];
