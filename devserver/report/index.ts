import type { Area } from '../area';
import { finance } from './finance';
import { lineBoard } from './lineBoard';
import { production } from './production';
import { visualReports } from './visual';
import { wellbeing } from './wellbeing';

export const reports: Area[] = [production, wellbeing, visualReports, lineBoard, finance];
