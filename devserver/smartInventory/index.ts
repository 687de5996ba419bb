import type { Area } from '../area';
import { transfers } from './convert';
import { issueOrders } from './exportMaterial';
import { lookUp } from './lookUp';
import { supplyBills } from './supplyBill';

const hub: Area = () => ({
  functions: [{ id: 10, stt: 3, name: 'Kho', screen: 'HomeInventory' }],
  rights: ['smartInventory', 'convertSmartInventory', 'approvalProduct'],
  holders: { QEL000203: ['smartInventory', 'convertSmartInventory', 'importProduct', 'approvalProduct'] },
});

export const smartInventory: Area[] = [hub, lookUp, issueOrders, supplyBills, transfers];
