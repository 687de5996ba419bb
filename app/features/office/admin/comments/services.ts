/*
 * Lists, accepts and deletes pending comments over HTTP. A page number goes along with the
 * listing, while the two changes name their comment in the path, which `fillUrl` completes before
 * the request is sent.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type { PendingComment } from './types';

/**
 * `{id}` is a slot for `fillUrl`: comment 7 is accepted at a path ending in
 * `news/comments/7/accept`.
 */
export const Endpoints = {
  NEWS_PENDING_COMMENTS: main('news/comments/pending'),
  NEWS_ACCEPT_COMMENT: main('news/comments/{id}/accept'),
  NEWS_DELETE_COMMENT: main('news/comments/{id}'),
};

export const getPendingComments = (page: number) =>
  request<{ results: PendingComment[] }>(Endpoints.NEWS_PENDING_COMMENTS, 'get', { page });

export const acceptComment = (id: number) => request(fillUrl(Endpoints.NEWS_ACCEPT_COMMENT, { id }), 'put');

export const deleteComment = (id: number) =>
  request(fillUrl(Endpoints.NEWS_DELETE_COMMENT, { id }), 'delete');
