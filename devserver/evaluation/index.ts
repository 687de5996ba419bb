import type { Area } from '../area';
import { hub } from './hub';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Area[] = [hub, safetyBook, restrooms];
