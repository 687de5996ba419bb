import type { Feature } from '../manifest';
import { plans } from './plans';
import { quality } from './quality';
import { rights } from './rights';
import { spreading } from './spreading';

/** The cutting room: fabric becomes cut parts, which go to the sewing lines. */
export const cutting: Feature[] = [plans, spreading, quality, rights];
