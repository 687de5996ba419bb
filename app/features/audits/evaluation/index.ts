/*
 * Gathers the features of the evaluation area into one list, including the hub, which brings the
 * shared slice and texts.
 */
import type { Feature } from '../../manifest';
import { audits } from './audits';
import { foodChecks } from './foodChecks';
import { hub } from './hub';
import { plans } from './plans';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Feature[] = [hub, plans, audits, foodChecks, safetyBook, restrooms];
