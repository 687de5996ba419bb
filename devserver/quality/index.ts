/*
 * Gathers eight areas of quality into one list; `hub` is not among them and has to be imported
 * from its own module.
 */
import type { Area } from '../area';
import { finalInspection } from './finalInspection';
import { labels } from './labels';
import { labTests } from './labTests';
import { measurement } from './measurement';
import { qcLine } from './qcLine';
import { qcReports } from './reports';
import { staffReports } from './staffReports';
import { trafficReports } from './trafficReports';

export const quality: Area[] = [
  qcLine,
  staffReports,
  qcReports,
  trafficReports,
  measurement,
  labels,
  finalInspection,
  labTests,
];
