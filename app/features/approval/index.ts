import type { Feature } from '../manifest';
import { gatePass } from './gatePass';

/** Every approval area is a feature of its own; the hub leads to them. */
export const approval: Feature[] = [gatePass];
