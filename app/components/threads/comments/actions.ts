/*
 * Creates a feature's four comment actions, with names that start with its stem: "NEWS" gives
 * "NEWS_GET_COMMENTS". Two features with the same stem would get the same names.
 */
import type { actionsOf } from '@/store/actions';

import type { Lost } from '../lost';
import type { ThreadComment, WrittenComment } from './types';

/** The actions of a feature's comments, which `commentWorkers` serve; `id` is the record's. */
export const commentActions = (action: ReturnType<typeof actionsOf>, stem: string) => ({
  getComments: action(
    `${stem}_GET_COMMENTS`,
    (id: number, loadMore: boolean = false, onSuccess?: () => void) => ({ id, loadMore, onSuccess }),
  ),
  getChildComments: action(`${stem}_GET_CHILD_COMMENTS`, (parent: number, onSuccess?: () => void) => ({
    parent,
    onSuccess,
  })),
  addComment: action(`${stem}_ADD_COMMENT`, (id: number, data: WrittenComment, lost?: Lost) => ({
    id,
    data,
    lost,
  })),
  deleteComment: action(`${stem}_DELETE_COMMENT`, (data: ThreadComment, onSuccess?: () => void) => ({
    data,
    onSuccess,
  })),
});

/**
 * Derived from the function, so components that take these actions as props follow a change of
 * their parameters.
 */
export type CommentActions = ReturnType<typeof commentActions>;
