import type { Area } from '../area';
import { finalInspection } from './finalInspection';
import { labels } from './labels';
import { labTests } from './labTests';
import { measurement } from './measurement';
import { positions } from './positions';
import { qcLine } from './qcLine';
import { qcReports } from './reports';
import { trafficReports } from './trafficReports';

export const quality: Area[] = [
  qcLine,
  positions,
  qcReports,
  trafficReports,
  measurement,
  labels,
  finalInspection,
  labTests,
];
