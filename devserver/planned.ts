import type { Area } from './area';

/** Home tiles the company grants for areas that have no demo data here yet. */
const tiles: [id: number, name: string, screen: string][] = [[17, 'Tuần tra', 'HomeSmartGuard']];

export const planned: Area = () => ({
  functions: tiles.map(([id, name, screen], place) => ({ id, stt: place + 4, name, screen })),
  rights: ['menuWhite', 'patrolAdmin'],
});
