/*
 * Gathers the surveys, grading and referral features in one list.
 */
import type { Feature } from '../manifest';
import { grading } from './grading';
import { referral } from './referral';
import { surveys } from './surveys';

export const survey: Feature[] = [surveys, grading, referral];
