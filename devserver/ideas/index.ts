/*
 * Gathers the four areas of the ideas feature into one list.
 */
import type { Area } from '../area';
import { gifts } from './gifts';
import { golden } from './golden';
import { proposals } from './proposals';
import { uses } from './uses';

export const ideas: Area[] = [proposals, uses, gifts, golden];
