import type { Feature } from '../manifest';
import { finance } from './finance';
import { hub } from './hub';
import { lineBoard } from './lineBoard';
import { sales } from './sales';
import { visual } from './visual';

export const reports: Feature[] = [hub, sales, visual, lineBoard, finance];
