import type { Area } from '../area';
import { plans } from './plans';
import { spreading } from './spreading';

const rights: Area = () => ({
  rights: ['cuttingProgressView', 'cuttingProgressAdd', 'cuttingProgressAdmin', 'cutBTPView'],
});

export const cutting: Area[] = [rights, plans, spreading];
