import type { ThreadComment, WrittenComment } from '@/components/threads/comments/types';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/sound';

import { NewsDetailSlice, NewsSlice } from './slice';
import { type NewsDetailItem, type NewsItem, PREFIX, type SurveyAnswer } from './types';

const Endpoints = {
  NEWS_LIST_V2: main('news'),
  NEWS_DETAIL: main('news/{id}'),
  NEWS_SET_RATE: main('news/{id}/rate'),
  NEWS_PLAY_AUDIO: main('news/{id}/audio'),
  NEWS_ANSWER: main('news/{id}/answer'),
  NEWS_COMMENTS: main('news/{id}/comments'),
  NEWS_COMMENT_REPLIES: main('news/comments/{id}/replies'),
};

export const getList = (query: { page: number; text: string }) =>
  request<{ results: NewsItem[] }>(Endpoints.NEWS_LIST_V2, 'get', query);

export const setRate = (id: number, rate: number) =>
  request(fillUrl(Endpoints.NEWS_SET_RATE, { id }), 'put', { rate });

const { reads, sends } = requestsOf(PREFIX, NewsDetailSlice);

export const getNewsDetail = reads(
  'NEWS_DETAIL_GET_DETAIL',
  (id: number) => request<NewsDetailItem>(fillUrl(Endpoints.NEWS_DETAIL, { id })),
  { per: id => id },
);

export const submitAnswer = sends(
  'NEWS_DETAIL_SUBMIT_ANSWER',
  (id: number, answer: SurveyAnswer) =>
    request<unknown>(fillUrl(Endpoints.NEWS_ANSWER, { id }), 'post', { answer }),
  { per: id => id },
);

export const getAudioUrl = requestsOf(PREFIX, NewsSlice).reads('NEWS_GET_AUDIO_URL', (id: number) =>
  told({ url: '' }, request(fillUrl(Endpoints.NEWS_PLAY_AUDIO, { id }))),
);

export const getComments = (id: number, page: number) =>
  request<{ results: ThreadComment[] }>(fillUrl(Endpoints.NEWS_COMMENTS, { id }), 'get', { page });

export const getReplies = (id: number) =>
  request<{ results: ThreadComment[] }>(fillUrl(Endpoints.NEWS_COMMENT_REPLIES, { id }));

export const addComment = (tinTucID: number, comment: WrittenComment) =>
  request<{ results: ThreadComment }>(fillUrl(Endpoints.NEWS_COMMENTS, { id: tinTucID }), 'post', {
    tinTucID,
    ...comment,
  });
