/*
 * Joins the accessory areas into one list. The hub has no routes and names who holds the right to
 * change accessories.
 */
import type { Area } from '../../../area';
import { cartons } from './cartons';
import { accessoryExports } from './exports';
import { accessoryImports } from './imports';
import { inspections } from './inspection';
import { visual } from './visual';

const hub: Area = () => ({
  holders: { QEL000203: ['updateKhoPL'] },
});

export const accessories: Area[] = [hub, cartons, inspections, accessoryExports, accessoryImports, visual];
