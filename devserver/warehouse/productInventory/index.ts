/*
 * Gathers the areas of the finished goods warehouse into one array, so they can be registered
 * together.
 */
import type { Area } from '../../area';
import { convert } from './convert';
import { deliver } from './deliver';
import { diagram } from './diagram';
import { exports } from './exports';
import { imports } from './imports';
import { report } from './report';

export const productInventory: Area[] = [convert, deliver, diagram, exports, imports, report];
