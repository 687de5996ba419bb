import type { Feature } from '../../manifest';

/** The feed, the timelines and the pages of branches. */
export const posts: Feature = { key: 'hrm/posts' };
