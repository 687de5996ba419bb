import { actionsOf } from '@/store/actions';

import { type PostFile, type PostStatus, PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).PostSagas);

export interface PostsQuery {
  /** The person or page whose posts are asked for; for the feed the user's own code. */
  maNSCheck: string;
  status: PostStatus;
}

export interface PostText {
  text: string;
  /** All the post is to have, also those that are stored already. */
  files: PostFile[];
  typePost: string;
}

export interface NewPost extends PostText {
  /** On whose timeline or page it is written. */
  postToUser: string;
}

export interface ChangedPost extends PostText {
  idPost: number;
  /** Who wrote it: a person or a page. */
  author: string;
  /**
   * Versions that the user knows: the one they started from, and those they have sent without getting a
   * response.
   */
  known: readonly PostText[];
}

export const getHrm_ListPost = action(
  'HRM_GET_LIST_POST',
  (loadMore: boolean, data: PostsQuery, onDone?: () => void) => ({ loadMore, data, onDone }),
);
const sending = <D>(data: D, onSuccess?: () => void) => ({ data, onSuccess });
export const onAddHrm_Post = action('HRM_ADD_POST', sending<NewPost>);
export const onEditHrm_Post = action('HRM_EDIT_POST', sending<ChangedPost>);
export const onDeleteHrm_Post = action('HRM_DELETE_POST', (data: { id: number }, onSuccess?: () => void) => ({
  data,
  onSuccess,
}));
