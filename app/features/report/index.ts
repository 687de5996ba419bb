/*
 * Gathers the features of the report area into one list.
 */
import type { Feature } from '../manifest';
import { aiDashboard } from './aiDashboard';
import { finance } from './finance';
import { hub } from './hub';
import { lineBoard } from './lineBoard';
import { sales } from './sales';
import { visual } from './visual';
import { wellbeing } from './wellbeing';

/**
 * A new report feature has to be added here to be part of it.
 */
export const reports: Feature[] = [hub, sales, wellbeing, visual, lineBoard, finance, aiDashboard];
