/*
 * Gathers the areas of the site features into one list, with timekeeping first.
 */
import type { Area } from '../area';
import { gate } from './gate';
import { meal } from './meal';
import { patrol } from './patrol';
import { timekeeping } from './timekeeping';
import { visitor } from './visitor';

export const site: Area[] = [timekeeping, gate, meal, patrol, visitor];
