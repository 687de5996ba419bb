import type { Feature } from '../manifest';
import { hub } from './hub';
import { lineBoard } from './lineBoard';
import { visual } from './visual';

export const reports: Feature[] = [hub, visual, lineBoard];
