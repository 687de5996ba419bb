import { maybe } from '@/services/response/responseAs';
import type { DateLike } from '@/utils/dates';

export const PREFIX = 'app/features/news/';

/** What list and detail tell of a news item. */
const head = {
  tieuDe: '',
  noiDung: '',
  /** Its category. */
  nhom: '',
  confirmTime: undefined as DateLike,
  /** The user's own rating, 1 to 5; 0 before there is one. */
  rate: 0,
  luotXem: 0,
};

export const newsItem = {
  ...head,
  id: 0,
  /** "news", "audio" or "video". */
  type: '',
  /** The cover picture of a text, the file of a video. */
  coverImage: '',
  createTime: undefined as DateLike,
};
export type NewsItem = typeof newsItem;

export const newsDetail = {
  ...head,
  images: [{ data: '' }],
  videos: [{ id: 0, urlVideo: '' }],
  /** Whether it asks its readers something. */
  isMCQ: false,
  /** The kind of question: 1 yes or no, 2 several choices, 3 one choice. */
  loai: 0,
  question: { yes: '', no: '' },
  options: [{ id: 0, noi_dung: '' }],
  /** The user's answer to a yes or no. */
  dapAnTN: maybe(false),
  /** The user's choices: their ids, joined by commas. */
  dapAn: '',
};
export type NewsDetailItem = typeof newsDetail;

/** True or false for a yes or no, else the ids of what was chosen, joined by commas. */
export type SurveyAnswer = boolean | string;
