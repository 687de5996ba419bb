import { main } from '@/config/endpoints';

/** The base of the fabric-roll warehouse, followed by a relative path. */
export const SMART_INVENTORY = main('smart-inventory/');
