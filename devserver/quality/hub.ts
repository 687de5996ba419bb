import type { Area } from '../area';

/** The way to every area of quality, also to those without demo data yet. */
export const hub: Area = () => ({
  functions: [{ id: 6, stt: 2, name: 'Chất lượng', screen: 'QualityHome' }],
});
