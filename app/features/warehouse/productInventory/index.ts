import type { Feature } from '../../manifest';
import { convertProduct } from './convert';
import { deliverAndReceive } from './deliver';
import { productDiagram } from './diagram';
import { exportProduct } from './exports';
import { historyExport } from './history';
import { hub } from './hub';
import { listProduct } from './imports';
import { inventoryReport } from './report';
import { productScan } from './scan';
import { productStock } from './stock';

/** The warehouse of finished goods. */
export const productInventory: Feature[] = [
  hub,
  productScan,
  deliverAndReceive,
  listProduct,
  convertProduct,
  exportProduct,
  productDiagram,
  inventoryReport,
  productStock,
  historyExport,
];
