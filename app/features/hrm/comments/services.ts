/*
 * Sends a thread's reads and writes as typed requests and hands back the replies as they come. The
 * type arguments are gone at run time, so they check nothing: a caller that reads `results` relies
 * on the back end keeping to that shape.
 */
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';

import { Endpoints } from '../endpoints';
import type { HrmComment } from '../types';
import type { ChangedComment, NewComment } from './actions';

export const getComments = (query: { idPost_text: string; iPage: number }) =>
  request<{ results: HrmComment[] }>(Endpoints.HRM_LIST_COMMENT, 'get', query);

export const addComment = (comment: NewComment) =>
  request<{ results: HrmComment }>(
    Endpoints.HRM_ADD_COMMENT2,
    'post',
    formBody([
      ['file', comment.file],
      ['idPost_text', comment.idPost_text],
      ['ownerPost', comment.ownerPost],
      ['idPost', comment.idPost_text.split('_')[0]],
      ['noiDung', comment.noiDung],
      ['idParent', comment.idParent],
      ['tagUser', comment.tagUser?.maNS ?? ''],
      ['createdUser', comment.createdUser],
    ]),
  );
/**
 * Picks out three fields, so anything else added to `ChangedComment` has to be listed here too
 * before it is sent.
 */
export const editComment = ({ file, idComment, noiDung }: ChangedComment) =>
  request<{ results: HrmComment }>(
    Endpoints.HRM_EDIT_COMMENT,
    'post',
    formBody([
      ['file', file],
      ['idComment', idComment],
      ['noiDung', noiDung],
    ]),
  );
export const deleteComment = (id: number) => request(fillUrl(Endpoints.HRM_DELETE_COMMENT, { id }), 'delete');
