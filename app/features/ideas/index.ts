import type { Feature } from '../manifest';
import { golden } from './golden';

export const ideas: Feature[] = [golden];
