import type { Feature } from '../manifest';
import { timekeeping } from './timekeeping';

export const site: Feature[] = [timekeeping];
