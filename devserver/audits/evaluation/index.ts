/*
 * Gathers the areas of the evaluations into one list, so that they can be taken up together.
 */
import type { Area } from '../../area';
import { audits5S } from './audits5S';
import { foodChecks } from './foodChecks';
import { hub } from './hub';
import { hygiene } from './hygiene';
import { plans } from './plans';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Area[] = [hub, plans, audits5S, hygiene, foodChecks, safetyBook, restrooms];
