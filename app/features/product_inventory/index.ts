import type { Feature } from '../manifest';
import { productDiagram } from './diagram';
import { hub } from './hub';

/** The warehouse of finished goods. */
export const productInventory: Feature[] = [hub, productDiagram];
