/*
 * Creates the actions for listing, accepting and deleting pending comments.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { AdminCommentSlice } from './slice';

/**
 * The sagas import this module themselves; loading them inside a function keeps the two from
 * needing each other at start-up.
 */
const action = actionsOf(PREFIX, async () => (await import('./sagas')).AdminCommentSagas);

export const { updateAdminCommentState } = AdminCommentSlice.actions;

export const getComments = action('ADMIN_COMMENT_GET_LIST', (loadMore: boolean = false) => ({ loadMore }));

export const onAcceptComment = action('ADMIN_COMMENT_SUBMIT_ACCEPT', (id: number) => ({ id }));

export const onDeleteComment = action('ADMIN_COMMENT_SUBMIT_DELETE', (id: number) => ({ id }));
