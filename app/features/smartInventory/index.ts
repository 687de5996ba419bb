import type { Feature } from '../manifest';
import { convert } from './convert';
import { exportMaterial } from './exportMaterial';
import { hub } from './hub';
import { inspection } from './inspection';
import { models } from './models';
import { supplyBill } from './supplyBill';
import { updateLocation } from './updateLocation';

/** The hub of all warehouses, and the one of fabric rolls. */
export const smartInventory: Feature[] = [
  hub,
  convert,
  exportMaterial,
  supplyBill,
  inspection,
  updateLocation,
  models,
];
