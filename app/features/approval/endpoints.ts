import { main } from '@/config/endpoints';

/** The base of most approvals, followed by a relative path. */
export const APPROVAL = main('approval/');
