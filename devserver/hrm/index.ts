import type { Area } from '../area';
import { chat } from './chat';
import { posts } from './posts';

/** The staff network: a file for each group of its screens. */
export const hrm: Area[] = [posts, chat];
