import type { Area } from '../area';
import { finalInspection } from './finalInspection';
import { hub } from './hub';
import { labels } from './labels';
import { measurement } from './measurement';
import { qcLine } from './qcLine';
import { qcReports } from './reports';

export const quality: Area[] = [hub, qcLine, qcReports, measurement, labels, finalInspection];
