/*
 * Collects the features around ideas in one array, with the hub at its head.
 */
import type { Feature } from '../manifest';
import { gifts } from './gifts';
import { golden } from './golden';
import { hub } from './hub';
import { proposals } from './proposals';
import { uses } from './uses';

export const ideas: Feature[] = [hub, proposals, uses, gifts, golden];
