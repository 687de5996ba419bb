import type { Area } from '../area';
import { finance } from './finance';
import { lineBoard } from './lineBoard';
import { production } from './production';
import { visualReports } from './visual';
import { wellbeing } from './wellbeing';

const hub: Area = () => ({
  functions: [{ id: 8, stt: 3, name: 'Báo cáo', screen: 'Report' }],
});

export const reports: Area[] = [hub, production, wellbeing, visualReports, lineBoard, finance];
