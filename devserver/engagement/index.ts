import type { Area } from '../area';

export const engagement: Area[] = [];
