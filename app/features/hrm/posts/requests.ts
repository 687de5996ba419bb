import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, told } from '@/store/told';

import { post, type PostFile } from '../types';
import { uploadFile } from '../uploadFile';
import type { ChangedPost, NewPost, PostsQuery } from './actions';

export const getPosts = (query: PostsQuery & { iPage: number }) =>
  told({ results: [post] }, request(Endpoints.HRM_LIST_POST, 'get', query));

const sendPost = (address: string, files: PostFile[], fields: FormField[]) =>
  told(
    { results: maybe(post) },
    request(
      address,
      'post',
      formBody([...files.map((file): FormField => ['files', uploadFile(file)]), ...fields]),
    ),
  );

export const addPost = ({ files, typePost, text, postToUser }: NewPost) =>
  sendPost(Endpoints.HRM_ADD_POST, files, [
    ['typePost', typePost],
    ['text', text],
    ['postToUser', postToUser],
  ]);
export const editPost = ({ files, typePost, text, idPost }: ChangedPost) =>
  sendPost(Endpoints.HRM_EDIT_POST, files, [
    ['typePost', typePost],
    ['text', text],
    ['idPost', idPost],
  ]);
export const deletePost = (id: number) => request(fillUrl(Endpoints.HRM_DELETE_POST, { id }), 'delete');
