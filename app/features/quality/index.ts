import type { Feature } from '../manifest';
import { finalInspection } from './finalInspection';
import { followUp } from './followUp';
import { hub } from './hub';
import { labels } from './labels';
import { labTests } from './labTests';
import { measurement } from './measurement';
import { qcLine } from './qcLine';
import { qcReports } from './reports';
import { staffReports } from './staffReports';
import { trafficReports } from './trafficReports';

export const quality: Feature[] = [
  hub,
  qcLine,
  qcReports,
  trafficReports,
  staffReports,
  followUp,
  measurement,
  labels,
  finalInspection,
  labTests,
];
