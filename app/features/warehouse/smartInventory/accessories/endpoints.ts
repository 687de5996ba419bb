import { main } from '@/config/endpoints';

/** The base of the accessory warehouse, followed by a relative path. */
export const KHO_PL = main('kho-phu-lieu/');
