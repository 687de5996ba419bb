import type { Area } from '../area';
import { cells } from './cells';
import { exams } from './exams';
import { opinions } from './opinions';

export const engagement: Area[] = [opinions, exams, cells];
