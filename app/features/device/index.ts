import type { Feature } from '../manifest';
import { assets } from './assets';
import { home } from './home';
import { maintenance } from './maintenance';
import { protection } from './protection';
import { receiving } from './receiving';
import { repairs } from './repairs';
import { reports } from './reports';

/** The machines and other assets of the branches. */
export const device: Feature[] = [home, assets, repairs, maintenance, protection, receiving, reports];
