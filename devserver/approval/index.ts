/*
 * Collects the approval areas into one list for the dev server; an area's routes take part only if
 * it is entered here, since importing it alone adds nothing to the list.
 */
import type { Area } from '../area';
import { autoRewards } from './autoReward';
import { bills } from './bills';
import { bonus } from './bonus';
import { businessPlans } from './businessPlan';
import { deviceDocuments } from './deviceDocuments';
import { gatePasses } from './gatePass';
import { itemParameters } from './itemParameters';
import { overtime } from './overtime';
import { paymentOrders } from './paymentOrder';
import { payroll } from './payroll';
import { pxd } from './pxd';

export const approval: Area[] = [
  bills,
  gatePasses,
  deviceDocuments,
  pxd,
  bonus,
  payroll,
  paymentOrders,
  businessPlans,
  itemParameters,
  autoRewards,
  overtime,
];
