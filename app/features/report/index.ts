import type { Feature } from '../manifest';
import { hub } from './hub';

export const reports: Feature[] = [hub];
