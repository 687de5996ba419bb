import type { Area } from '../area';
import { timekeeping } from './timekeeping';

export const site: Area[] = [timekeeping];
