import type { Area } from '../area';
import { referrals } from './referral';

export const surveys: Area[] = [referrals];
