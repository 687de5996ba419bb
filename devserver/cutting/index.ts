/*
 * Lists the areas for cutting, headed by one that carries only rights and no routes.
 */
import type { Area } from '../area';
import { plans } from './plans';
import { quality } from './quality';
import { spreading } from './spreading';

const rights: Area = () => ({
  rights: ['cuttingProgressView', 'cuttingProgressAdd', 'cuttingProgressAdmin', 'cutBTPView'],
});

export const cutting: Area[] = [rights, plans, spreading, quality];
