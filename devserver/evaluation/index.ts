import type { Area } from '../area';
import { hub } from './hub';

export const evaluation: Area[] = [hub];
