import type { Feature } from '../manifest';
import { cells } from './cells';
import { exams } from './exams';
import { gemba } from './gemba';
import { opinions } from './opinions';
import { pi } from './pi';

/** What managers and workers do for the company beside their work: walks, contributions, opinions, exams. */
export const engagement: Feature[] = [gemba, pi, opinions, exams, cells];
