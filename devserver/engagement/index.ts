import type { Area } from '../area';
import { cells } from './cells';
import { exams } from './exams';
import { opinions } from './opinions';
import { pi } from './pi';

export const engagement: Area[] = [pi, opinions, exams, cells];
