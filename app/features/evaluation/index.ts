/*
 * Gathers the features of the evaluation area into one list for registration.
 */
import type { Feature } from '../manifest';
import { audits } from './audits';
import { hub } from './hub';
import { plans } from './plans';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Feature[] = [hub, plans, audits, safetyBook, restrooms];
