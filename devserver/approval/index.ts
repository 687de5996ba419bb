import type { Part } from '../company';
import { bills } from './bills';
import { bonus } from './bonus';
import { businessPlans } from './businessPlans';
import { deviceDocuments } from './deviceDocuments';
import { gatePasses } from './gatePasses';
import { itemParameters } from './itemParameters';
import { paymentOrders } from './paymentOrders';
import { payroll } from './payroll';
import { pxd } from './pxd';

export const approval = (): Part[] => [
  bills(),
  gatePasses(),
  deviceDocuments(),
  pxd(),
  bonus(),
  payroll(),
  paymentOrders(),
  businessPlans(),
  itemParameters(),
];
