import type { Area } from '../area';
import { qcLine } from './qcLine';

export const quality: Area[] = [qcLine];
