import type { Feature } from '../manifest';
import { convert } from './convert';
import { exportMaterial } from './exportMaterial';
import { hub } from './hub';
import { supplyBill } from './supplyBill';

/** The hub of all warehouses, and the one of fabric rolls. */
export const smartInventory: Feature[] = [hub, convert, exportMaterial, supplyBill];
