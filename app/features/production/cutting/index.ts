import type { Feature } from '../../manifest';
import { issue } from './issue';
import { matching } from './matching';
import { menu } from './menu';
import { plans } from './plans';
import { progress } from './progress';
import { quality } from './quality';
import { rights } from './rights';
import { spreading } from './spreading';

/** The cutting room: fabric becomes cut parts, which go to the sewing lines. */
export const cutting: Feature[] = [menu, plans, spreading, progress, matching, issue, quality, rights];
