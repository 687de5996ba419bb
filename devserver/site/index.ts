import type { Area } from '../area';
import { gate } from './gate';
import { meals } from './meals';
import { timekeeping } from './timekeeping';
import { visitors } from './visitors';

export const site: Area[] = [timekeeping, gate, meals, visitors];
