import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { told } from '@/store/told';

import { pendingComment } from './types';

const COMMENTS = main('news/comments');

export const getPendingComments = (page: number) =>
  told({ results: [pendingComment] }, request(`${COMMENTS}/pending`, 'get', { page }));

export const acceptComment = (id: number) => request(fillUrl(`${COMMENTS}/{id}/accept`, { id }), 'put');

export const deleteComment = (id: number) => request(fillUrl(`${COMMENTS}/{id}`, { id }), 'delete');
