/*
 * Gathers the areas of the reports in one list; their functions aren't called here.
 */
import type { Area } from '../area';
import { finance } from './finance';
import { lineBoard } from './lineBoard';
import { sales } from './sales';
import { visualReports } from './visual';
import { wellbeing } from './wellbeing';

export const reports: Area[] = [sales, wellbeing, visualReports, lineBoard, finance];
