import type { Feature } from '../manifest';

/** What managers and workers do for the company beside their work: walks, contributions, opinions, exams. */
export const engagement: Feature[] = [];
