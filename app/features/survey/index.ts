import type { Feature } from '../manifest';
import { referral } from './referral';
import { surveys } from './surveys';

export const survey: Feature[] = [surveys, referral];
