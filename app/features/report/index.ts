import type { Feature } from '../manifest';
import { finance } from './finance';
import { hub } from './hub';
import { lineBoard } from './lineBoard';
import { visual } from './visual';

export const reports: Feature[] = [hub, visual, lineBoard, finance];
