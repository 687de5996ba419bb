/*
 * Joins the evaluation areas into one list, so importers need a single name.
 */
import type { Area } from '../area';
import { hub } from './hub';
import { plans } from './plans';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Area[] = [hub, plans, safetyBook, restrooms];
