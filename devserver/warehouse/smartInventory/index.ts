/*
 * Gathers the areas of the smart inventory into one flat list. `accessories` and `dryer` are lists
 * themselves and are therefore spread, while the others are single areas.
 */
import type { Area } from '../../area';
import { accessories } from './accessories';
import { transfers } from './convert';
import { cotton } from './cotton';
import { diagram } from './diagram';
import { dryer } from './dryer';
import { issueOrders } from './exportMaterial';
import { internalImports, returns } from './imports';
import { inspection } from './inspection';
import { lookUp } from './lookUp';
import { models } from './models';
import { stockReport } from './report';
import { supplyBills } from './supplyBill';
import { updateLocation } from './updateLocation';

/**
 * Adds no routes, just the rights of one holder. `smartInventory` is the right that the writing
 * routes for imports, issue orders and inspection name in `withRight`.
 */
const hub: Area = () => ({
  holders: { QEL000203: ['smartInventory', 'convertSmartInventory', 'importProduct', 'approvalProduct'] },
});

export const smartInventory: Area[] = [
  hub,
  cotton,
  diagram,
  returns,
  internalImports,
  inspection,
  issueOrders,
  lookUp,
  models,
  stockReport,
  supplyBills,
  transfers,
  updateLocation,
  ...accessories,
  ...dryer,
];
