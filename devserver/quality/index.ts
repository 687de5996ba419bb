import type { Area } from '../area';
import { labels } from './labels';
import { measurement } from './measurement';
import { qcLine } from './qcLine';
import { qcReports } from './reports';

export const quality: Area[] = [qcLine, qcReports, measurement, labels];
