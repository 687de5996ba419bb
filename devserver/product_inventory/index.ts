/*
 * Gathers the areas of the product inventory into one list.
 */
import type { Area } from '../area';
import { convert } from './convert';
import { diagram } from './diagram';
import { reports } from './reports';

export const productInventory: Area[] = [convert, diagram, reports];
