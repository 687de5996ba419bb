import type { Feature } from '../manifest';
import { hub } from './hub';

export const evaluation: Feature[] = [hub];
