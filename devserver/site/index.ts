import type { Area } from '../area';
import { gate } from './gate';
import { meals } from './meals';
import { patrol } from './patrol';
import { timekeeping } from './timekeeping';
import { visitors } from './visitors';

export const site: Area[] = [timekeeping, gate, meals, patrol, visitors];
