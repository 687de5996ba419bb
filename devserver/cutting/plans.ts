/*
 * Gives an area without routes or rights of its own.
 */
import type { Area } from '../area';

export const plans: Area = () => ({});
