import type { Feature } from '../manifest';
import { hub } from './hub';

/** The hub of all warehouses, and the one of fabric rolls. */
export const smartInventory: Feature[] = [hub];
