/*
 * Builds the four HTTP calls behind a comment thread. A page of comments is read with a GET and
 * passed through the `comment` sample, adding and editing post form bodies, and deleting puts the
 * id into the address. The sagas wait for a write to resolve before they touch the stored thread.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

import { comment } from '../types';
import type { ChangedComment, NewComment } from './actions';

export const getComments = (query: { idPost_text: string; iPage: number }) =>
  responseAs({ results: [comment] }, request(Endpoints.HRM_LIST_COMMENT, 'get', query));

const changedBody = ({ file, idComment, noiDung }: ChangedComment) =>
  formBody([
    ['file', file],
    ['idComment', idComment],
    ['noiDung', noiDung],
  ]);

/**
 * `idPost` is the part of `idPost_text` before the first underscore: "12_7" sends "12", and a text
 * without an underscore goes out whole. With nobody tagged, `tagUser` is an empty string.
 */
export const addComment = (added: NewComment) =>
  request(
    Endpoints.HRM_ADD_COMMENT2,
    'post',
    formBody([
      ['file', added.file],
      ['idPost_text', added.idPost_text],
      ['ownerPost', added.ownerPost],
      ['idPost', added.idPost_text.split('_')[0]],
      ['noiDung', added.noiDung],
      ['idParent', added.idParent],
      ['tagUser', added.tagUser?.maNS ?? ''],
      ['createdUser', added.createdUser],
    ]),
  );
export const editComment = (changed: ChangedComment) =>
  request(Endpoints.HRM_EDIT_COMMENT, 'post', changedBody(changed));
export const deleteComment = (id: number) => request(fillUrl(Endpoints.HRM_DELETE_COMMENT, { id }), 'delete');
