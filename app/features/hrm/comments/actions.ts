import type { Lost } from '@/components/threads/lost';
import type { PickedFile } from '@/platform/filePicker';
import { actionsOf } from '@/store/actions';

import { type HrmComment, PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).CommentSagas);

interface CommentText {
  noiDung: string;
  file?: PickedFile;
}

export interface NewComment extends CommentText {
  /** The thread: the number of a post or idea, with "_IDEA" behind an idea's. */
  idPost_text: string;
  /** Who wrote the post. */
  ownerPost?: string | null;
  /** ID of the comment that this one replies to; 0 for a comment on the post itself. */
  idParent: number;
  tagUser: HrmComment['tag_user'];
  /** In whose name: the user's own or a page's the user manages. */
  createdUser: string;
  lost?: Lost;
}

export interface ChangedComment extends CommentText {
  idComment: number;
}

export const getHrm_ListComment = action(
  'HRM_GET_LIST_COMMENT',
  (loadMore: boolean, data: { idPost_text: string }) => ({ loadMore, data }),
);
export const onAddHrm_Comment = action('HRM_ADD_COMMENT', (data: NewComment) => ({ data }));
export const onEditHrm_Comment = action('HRM_EDIT_COMMENT', (data: ChangedComment) => ({ data }));
export const onDeleteHrm_Comment = action('HRM_DELETE_COMMENT', (data: { id: number }) => ({ data }));
