import type { Area } from '../area';
import { referrals } from './referral';
import { questionnaires } from './surveys';

export const surveys: Area[] = [questionnaires, referrals];
