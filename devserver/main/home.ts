import type { Area } from '../area';

/** The managers' look of the main screen, by right. */
export const home: Area = () => ({ rights: ['menuWhite'] });
