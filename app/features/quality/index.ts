import type { Feature } from '../manifest';
import { followUp } from './followUp';
import { labels } from './labels';
import { measurement } from './measurement';
import { qcLine } from './qcLine';
import { qcReports } from './reports';
import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      quality: typeof texts;
    }
  }
}

export const quality: Feature[] = [
  { key: 'quality', texts: { quality: texts } },
  qcLine,
  qcReports,
  followUp,
  measurement,
  labels,
];
