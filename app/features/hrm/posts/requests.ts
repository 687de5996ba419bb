import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, told } from '@/store/told';

import { post } from '../types';
import { uploadFile } from '../uploadFile';
import type { ChangedPost, NewPost, PostsQuery, PostText } from './actions';

export const getPosts = (query: PostsQuery & { iPage: number }) =>
  told({ results: [post] }, request(Endpoints.HRM_LIST_POST, 'get', query));

const sent = { results: maybe(post) };

const postBody = ({ files, typePost, text }: PostText, aim: FormField) =>
  formBody([
    ...files.map((file): FormField => ['files', uploadFile(file)]),
    ['typePost', typePost],
    ['text', text],
    aim,
  ]);

export const addPost = ({ postToUser, ...added }: NewPost) =>
  told(
    sent,
    request(Endpoints.HRM_ADD_POST, 'post', postBody(added, ['postToUser', postToUser]), {
      asChange: (stored: Partial<typeof sent> | null) =>
        stored?.results?.id
          ? { url: Endpoints.HRM_EDIT_POST, data: postBody(added, ['idPost', stored.results.id]) }
          : undefined,
    }),
  );
export const editPost = ({ idPost, ...changed }: ChangedPost) =>
  told(sent, request(Endpoints.HRM_EDIT_POST, 'post', postBody(changed, ['idPost', idPost])));
export const deletePost = (id: number) => request(fillUrl(Endpoints.HRM_DELETE_POST, { id }), 'delete');
