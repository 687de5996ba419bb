import type { Area } from '../area';
import { assets } from './assets';
import { maintenance } from './maintenance';
import { protection } from './protection';
import { receiving } from './receiving';
import { repairs } from './repairs';
import { reports } from './reports';

/** Areas for the branches' machines. */
export const devices: Area[] = [assets, repairs, maintenance, protection, receiving, reports];
