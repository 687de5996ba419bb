import type { Area } from '../area';
import { lookUp } from './lookUp';

const hub: Area = () => ({
  functions: [{ id: 10, stt: 3, name: 'Kho', screen: 'HomeInventory' }],
  rights: ['smartInventory', 'convertSmartInventory', 'approvalProduct'],
  holders: { QEL000203: ['smartInventory', 'convertSmartInventory', 'importProduct', 'approvalProduct'] },
});

export const smartInventory: Area[] = [hub, lookUp];
