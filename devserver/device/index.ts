import type { Area } from '../area';

export const devices: Area[] = [];
