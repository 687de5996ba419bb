/*
 * Makes the requests for news items, ratings, survey answers, sounds and comments. Replies that
 * are read go through `responseAs` with the shape expected of them. Some requests are bound to a
 * slice and an action name by `reads` or `updates`; the others are plain functions, which the
 * sagas call.
 */
import { comment, type WrittenComment } from '@/components/threads/comments/types';
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { NewsDetailSlice, NewsSlice } from './slice';
import { newsDetail, newsItem, PREFIX, type SurveyAnswer } from './types';

/**
 * These two work on the detail slice; `getAudioUrl` is bound to the list's slice instead, since
 * the list plays the sounds.
 */
const { reads, updates } = requestsOf(PREFIX, NewsDetailSlice);

export const askNews = (query: { page: number; text: string }) =>
  responseAs({ results: [newsItem] }, request(Endpoints.NEWS_LIST_V2, 'get', query));

export const setRate = (id: number, rate: number) =>
  request(fillUrl(Endpoints.NEWS_SET_RATE, { id }), 'put', { rate });

export const getNewsDetail = reads(
  'NEWS_DETAIL_GET_DETAIL',
  (id: number) => responseAs(newsDetail, request(fillUrl(Endpoints.NEWS_DETAIL, { id }))),
  { keyOf: id => id },
);

/**
 * Keyed by the item alone, so two answers to the same item share a key even if they differ.
 */
export const submitAnswer = updates(
  'NEWS_DETAIL_SUBMIT_ANSWER',
  (id: number, answer: SurveyAnswer) =>
    request<unknown>(fillUrl(Endpoints.NEWS_ANSWER, { id }), 'post', { answer }),
  { keyOf: id => id },
);

export const getAudioUrl = requestsOf(PREFIX, NewsSlice).reads('NEWS_GET_AUDIO_URL', (id: number) =>
  responseAs({ url: '' }, request(fillUrl(Endpoints.NEWS_PLAY_AUDIO, { id }))),
);

/**
 * Depends on the configured endpoint alone, not on the item or on the user's rights.
 */
export const offersComments = Endpoints.NEWS_COMMENTS !== '';

export const getComments = (id: number, page: number) =>
  responseAs({ results: [comment] }, request(fillUrl(Endpoints.NEWS_COMMENTS, { id }), 'get', { page }));

export const getReplies = (id: number) =>
  responseAs({ results: [comment] }, request(fillUrl(Endpoints.NEWS_COMMENT_REPLIES, { id })));

/**
 * The item's id goes into the path and the body. `written` is spread last, so a `tinTucID` inside
 * it would replace the one given.
 */
export const addComment = (tinTucID: number, written: WrittenComment) =>
  request(fillUrl(Endpoints.NEWS_COMMENT_ADD, { id: tinTucID }), 'post', { tinTucID, ...written });
