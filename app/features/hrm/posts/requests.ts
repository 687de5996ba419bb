/*
 * Reads, adds, edits and deletes posts on the back end. Adding and editing share one form body and
 * differ in the field that names their target. Before an edit of a page's post is sent, the newest
 * stored version is fetched and reconciled with the user's own; other edits skip that step.
 */
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { formBody, type FormField } from '@/services/formBody';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { inKnownWords } from '@/utils/merge';

import { HRM_PAGE, isPageCode, post } from '../types';
import { uploadFile } from '../uploadFile';
import type { ChangedPost, NewPost, PostsQuery, PostText } from './actions';
import { draftOf, toSend } from './rules';

export const getPosts = (query: PostsQuery & { iPage: number }) =>
  responseAs({ results: [post] }, request(Endpoints.HRM_LIST_POST, 'get', query));

/**
 * The post may be lacking in the response, so callers check `results` before they use it.
 */
const sent = { results: maybe(post) };

/**
 * Each file becomes a `files` field of its own, in the order of the post.
 */
const postBody = ({ files, typePost, text }: PostText, aim: FormField) =>
  formBody([
    ...files.map((file): FormField => ['files', uploadFile(file)]),
    ['typePost', typePost],
    ['text', text],
    aim,
  ]);

export const addPost = ({ postToUser, ...added }: NewPost) =>
  responseAs(sent, request(Endpoints.HRM_ADD_POST, 'post', postBody(added, ['postToUser', postToUser])));

/** Several colleagues write in a page's name: what one of them has changed meanwhile isn't replaced unasked. */
async function withColleagues({ idPost, author, known, ...own }: ChangedPost): Promise<PostText> {
  if (!isPageCode(author)) return own;
  const { data } = await getPosts({ maNSCheck: author, status: HRM_PAGE, iPage: 1 });
  const newest = data.results.find(({ id }) => id === idPost);
  // No back end tells one post alone, and those on later pages are hardly changed by two at once.
  if (!newest) return own;
  // The stored post takes the same way through a draft as the user's own content, so both have the
  // same shape. A file counts by its name, or by its uri if it has none.
  const stored = inKnownWords(toSend(draftOf(newest)), known, {
    files: files => files.map(({ name, uri }) => name ?? uri),
  });
  return resolveConflicts(own, known, stored, {
    text: 'Nội dung',
    files: ({ files }) => `${files.length} ảnh, video`,
    typePost: null,
  });
}

/**
 * The body is a promise: if fetching or reconciling fails, `postBody` is never reached.
 */
export const editPost = (changed: ChangedPost) =>
  responseAs(
    sent,
    request(
      Endpoints.HRM_EDIT_POST,
      'post',
      withColleagues(changed).then(text => postBody(text, ['idPost', changed.idPost])),
    ),
  );
export const deletePost = (id: number) => request(fillUrl(Endpoints.HRM_DELETE_POST, { id }), 'delete');
