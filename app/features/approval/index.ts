import type { Feature } from '../manifest';
import { autoReward } from './autoReward';
import { bills } from './bills';
import { bonus } from './bonus';
import { businessPlan } from './businessPlan';
import { deviceDocuments } from './deviceDocuments';
import { gatePass } from './gatePass';
import { hub } from './hub';
import { itemParameters } from './itemParameters';
import { overtime } from './overtime';
import { paymentOrder } from './paymentOrder';
import { payroll } from './payroll';
import { pxd } from './pxd';

/** Every approval area is a feature of its own; the hub leads to them. */
export const approval: Feature[] = [
  hub,
  bills,
  gatePass,
  deviceDocuments,
  pxd,
  bonus,
  payroll,
  paymentOrder,
  businessPlan,
  itemParameters,
  autoReward,
  overtime,
];
