import type { Area } from './area';

/** Rights of areas that have no demo data here yet. */
export const planned: Area = () => ({ rights: ['menuWhite'] });
