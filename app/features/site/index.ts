import type { Feature } from '../manifest';
import { gate } from './gate';
import { timekeeping } from './timekeeping';

export const site: Feature[] = [timekeeping, gate];
