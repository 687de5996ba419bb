import { main } from '@/config/endpoints';

/** The base of everything about machines and equipment, followed by a relative path. */
export const DEVICE = main('device/');
