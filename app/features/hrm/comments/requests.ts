import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, told } from '@/store/told';

import { comment } from '../types';
import type { ChangedComment, NewComment } from './actions';

const COMMENTS = main('hrm/comments');
/** Some back ends don't tell what they have stored. */
const stored = { results: maybe(comment) };

export const getComments = (query: { idPost_text: string; iPage: number }) =>
  told({ results: [comment] }, request(COMMENTS, 'get', query));

export const addComment = (added: NewComment) =>
  told(
    stored,
    request(
      COMMENTS,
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
    ),
  );
export const editComment = ({ file, idComment, noiDung }: ChangedComment) =>
  told(
    stored,
    request(
      `${COMMENTS}/edit`,
      'post',
      formBody([
        ['file', file],
        ['idComment', idComment],
        ['noiDung', noiDung],
      ]),
    ),
  );
export const deleteComment = (id: number) => request(fillUrl(`${COMMENTS}/{id}`, { id }), 'delete');
