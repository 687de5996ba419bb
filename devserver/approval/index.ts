import type { Part } from '../company';
import { gatePasses } from './gatePasses';

export const approval = (): Part[] => [gatePasses()];
