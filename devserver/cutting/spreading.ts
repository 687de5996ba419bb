/*
 * Gives an empty area, which adds no routes or rights.
 */
import type { Area } from '../area';

export const spreading: Area = () => ({});
