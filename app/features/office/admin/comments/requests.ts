/*
 * Sends the requests for pending comments: reading a page, accepting one and deleting one.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';

import { pendingComment } from './types';

/**
 * Pages count from 1. The reply's results are read as a list of the pendingComment shape.
 */
export const getPendingComments = (page: number) =>
  responseAs({ results: [pendingComment] }, request(Endpoints.NEWS_PENDING_COMMENTS, 'get', { page }));

export const acceptComment = (id: number) => request(fillUrl(Endpoints.NEWS_ACCEPT_COMMENT, { id }), 'put');

export const deleteComment = (id: number) =>
  request(fillUrl(Endpoints.NEWS_DELETE_COMMENT, { id }), 'delete');
