import type { Area } from '../area';
import { chat } from './chat';
import { comments } from './comments';
import { dueTasks } from './dueTasks';
import { pages } from './pages';
import { people } from './people';
import { posts } from './posts';
import { profiles } from './profiles';

/** The staff network: a file for each group of its screens. */
export const hrm: Area[] = [comments, people, profiles, pages, dueTasks, posts, chat];
