import type { Feature } from '../manifest';
import { gate } from './gate';
import { meal } from './meal';
import { patrol } from './patrol';
import { timekeeping } from './timekeeping';
import { visitor } from './visitor';

export const site: Feature[] = [timekeeping, gate, meal, patrol, visitor];
