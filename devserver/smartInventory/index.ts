/*
 * Gathers the inventory areas into one array for the mock server.
 */
import type { Area } from '../area';
import { transfers } from './convert';
import { issueOrders } from './exportMaterial';
import { inspection } from './inspection';
import { lookUp } from './lookUp';
import { models } from './models';
import { supplyBills } from './supplyBill';
import { updateLocation } from './updateLocation';

/**
 * Has no routes. It contributes the menu function, the rights and their holder, while the areas
 * listed after it come from their own modules.
 */
const hub: Area = () => ({
  functions: [{ id: 10, stt: 3, name: 'Kho', screen: 'HomeInventory' }],
  rights: ['smartInventory', 'convertSmartInventory', 'approvalProduct'],
  holders: { QEL000203: ['smartInventory', 'convertSmartInventory', 'importProduct', 'approvalProduct'] },
});

export const smartInventory: Area[] = [
  hub,
  lookUp,
  issueOrders,
  supplyBills,
  transfers,
  inspection,
  updateLocation,
  models,
];
