/*
 * Gathers the areas of this folder into one exported array.
 */
import type { Area } from '../area';
import { cells } from './cells';
import { exams } from './exams';
import { gemba } from './gemba';
import { opinions } from './opinions';
import { pi } from './pi';

export const engagement: Area[] = [gemba, pi, opinions, exams, cells];
