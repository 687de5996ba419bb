/*
 * Reads, adds and deletes the comments on an idea. Rows are translated from the back end's field
 * names to those of ThreadComment, so the shared thread components needn't know them.
 */
import type { ThreadComment, WrittenComment } from '@/components/threads/comments/types';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import type { DateLike } from '@/utils/dates';

/** Comment with the back end's field names. */
const comment = {
  id_YTuong_Comments: 0,
  parentId: 0,
  userName: '',
  hoTen: '',
  avatarUrl: '',
  isAdmin: false,
  message: '',
  dateCreate: undefined as DateLike,
  accept: false,
  child: 0,
};

const commentOf = (row: typeof comment): ThreadComment => ({
  id: row.id_YTuong_Comments,
  parentId: row.parentId,
  maNS: row.userName,
  hoTen: row.hoTen,
  avatarUrl: row.avatarUrl,
  isAdmin: row.isAdmin,
  noiDung: row.message,
  createTime: row.dateCreate,
  duyet: row.accept,
  child: row.child,
});

/**
 * Serves comments and replies alike, so both come in the same shape. Only data is replaced; the
 * other fields of the reply pass through.
 */
const readComments = (address: string, query?: object) =>
  responseAs({ results: [comment] }, request(address, 'get', query)).then(({ data, ...reply }) => ({
    ...reply,
    data: { results: data.results.map(commentOf) },
  }));

export const getComments = (yTuongID: number, iPage: number) =>
  readComments(Endpoints.IDEAS_COMMENTS, { yTuongID, iPage });

/**
 * The comment's ID is filled into the address, and no page number goes along.
 */
export const getReplies = (id: number) => readComments(fillUrl(Endpoints.IDEAS_COMMENT_REPLIES, { id }));

/**
 * The ID of the idea comes after the spread, so it wins over a field of that name in the written
 * comment.
 */
export const addComment = (yTuongID: number, written: WrittenComment) =>
  request(Endpoints.IDEAS_COMMENT_ADD, 'post', { ...written, yTuongID });

export const deleteComment = (id: number) =>
  request(fillUrl(Endpoints.IDEAS_COMMENT_DELETE, { id }), 'delete');
