import type { Feature } from '../manifest';
import { referral } from './referral';

export const survey: Feature[] = [referral];
