import type { Feature } from '../manifest';
import { hub } from './hub';
import { restrooms } from './restrooms';
import { safetyBook } from './safetyBook';

export const evaluation: Feature[] = [hub, safetyBook, restrooms];
