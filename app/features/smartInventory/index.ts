import type { Feature } from '../manifest';
import { convert } from './convert';
import { diagram } from './diagram';
import { exportMaterial } from './exportMaterial';
import { hub } from './hub';
import { inspection } from './inspection';
import { models } from './models';
import { search } from './search';
import { stock } from './stock';
import { supplyBill } from './supplyBill';
import { updateLocation } from './updateLocation';

/** The hub of all warehouses, and the one of fabric rolls. */
export const smartInventory: Feature[] = [
  hub,
  convert,
  diagram,
  exportMaterial,
  inspection,
  models,
  search,
  stock,
  supplyBill,
  updateLocation,
];
