import type { Part } from '../company';
import { autoRewards } from './autoRewards';
import { bills } from './bills';
import { bonus } from './bonus';
import { businessPlans } from './businessPlans';
import { deviceDocuments } from './deviceDocuments';
import { gatePasses } from './gatePasses';
import { itemParameters } from './itemParameters';
import { overtime } from './overtime';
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
  autoRewards(),
  overtime(),
];
