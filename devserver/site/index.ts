import type { Area } from '../area';
import { gate } from './gate';
import { timekeeping } from './timekeeping';

export const site: Area[] = [timekeeping, gate];
