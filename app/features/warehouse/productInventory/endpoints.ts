import { main } from '@/config/endpoints';

/** The base of the finished-goods warehouse, followed by a relative path. */
export const PRODUCT_INVENTORY = main('product-inventory/');
