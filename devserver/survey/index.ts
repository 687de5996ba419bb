/*
 * Gathers the questionnaire, grading and referral areas into one array.
 */
import type { Area } from '../area';
import { grading } from './grading';
import { referrals } from './referral';
import { questionnaires } from './surveys';

export const surveys: Area[] = [questionnaires, grading, referrals];
