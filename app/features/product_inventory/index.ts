import type { Feature } from '../manifest';
import { convertProduct } from './convert';
import { productDiagram } from './diagram';
import { hub } from './hub';
import { inventoryReport } from './report';
import { productScan } from './scan';
import { productStock } from './stock';

/** The warehouse of finished goods. */
export const productInventory: Feature[] = [
  hub,
  productScan,
  convertProduct,
  productDiagram,
  inventoryReport,
  productStock,
];
