import type { Area } from '../area';
import { chat } from './chat';
import { comments } from './comments';
import { dueTasks } from './dueTasks';
import { pages } from './pages';
import { people } from './people';
import { posts } from './posts';
import { profile } from './profile';

/** The staff network: a file for each group of its screens. */
export const hrm: Area[] = [comments, people, profile, pages, dueTasks, posts, chat];
