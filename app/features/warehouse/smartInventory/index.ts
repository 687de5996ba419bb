import type { Feature } from '../../manifest';
import { accessories } from './accessories';
import { convert } from './convert';
import { cotton } from './cotton';
import { diagram } from './diagram';
import { dryer } from './dryer';
import { exportMaterial } from './exportMaterial';
import { hub } from './hub';
import { importInternal } from './importInternal';
import { importRemnant } from './importRemnant';
import { inspection } from './inspection';
import { models } from './models';
import { search } from './search';
import { stock } from './stock';
import { supplyBill } from './supplyBill';
import { updateLocation } from './updateLocation';

/** The hub of all warehouses, and those of fabric rolls, accessories and cotton. */
export const smartInventory: Feature[] = [
  hub,
  convert,
  cotton,
  diagram,
  dryer,
  exportMaterial,
  importRemnant,
  importInternal,
  inspection,
  models,
  search,
  stock,
  supplyBill,
  updateLocation,
  ...accessories,
];
