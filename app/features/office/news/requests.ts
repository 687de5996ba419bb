import { comment, type WrittenComment } from '@/components/threads/comments/types';
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';
import { told } from '@/store/told';

import { NewsDetailSlice, NewsSlice } from './slice';
import { newsDetail, newsItem, PREFIX, type SurveyAnswer } from './types';

const NEWS = main('news');
const one = (id: number, of = '') => fillUrl(`${NEWS}/{id}${of}`, { id });
const { reads, adds } = requestsOf(PREFIX, NewsDetailSlice);

export const askNews = (query: { page: number; text: string }) =>
  told({ results: [newsItem] }, request(NEWS, 'get', query));

export const setRate = (id: number, rate: number) => request(one(id, '/rate'), 'put', { rate });

export const getNewsDetail = reads(
  'NEWS_DETAIL_GET_DETAIL',
  (id: number) => told(newsDetail, request(one(id))),
  { per: id => id },
);

export const submitAnswer = adds(
  'NEWS_DETAIL_SUBMIT_ANSWER',
  (id: number, answer: SurveyAnswer) => request<unknown>(one(id, '/answer'), 'post', { answer }),
  { per: id => id },
);

export const getAudioUrl = requestsOf(PREFIX, NewsSlice).reads('NEWS_GET_AUDIO_URL', (id: number) =>
  told({ url: '' }, request(one(id, '/audio'))),
);

export const getComments = (id: number, page: number) =>
  told({ results: [comment] }, request(one(id, '/comments'), 'get', { page }));

export const getReplies = (id: number) =>
  told({ results: [comment] }, request(fillUrl(`${NEWS}/comments/{id}/replies`, { id })));

export const addComment = (tinTucID: number, written: WrittenComment) =>
  told({ results: comment }, request(one(tinTucID, '/comments'), 'post', { tinTucID, ...written }));
