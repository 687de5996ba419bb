import type { Area } from '../area';
import { golden } from './golden';

export const ideas: Area[] = [golden];
