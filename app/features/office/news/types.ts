import type { Told } from '@/utils/common';

export const PREFIX = 'app/features/news/';

/** What list and detail tell of a news item. */
interface NewsHead {
  tieuDe: string;
  noiDung: string;
  /** Its category. */
  nhom: string;
  confirmTime?: string | number | null;
  /** The user's own rating, 1 to 5; 0 or nothing before there is one. */
  rate?: number | null;
  luotXem: number;
}

export interface NewsItem extends NewsHead {
  id: number;
  /** "news", "audio" or "video". */
  type: string;
  /** The cover picture of a text, the file of a video. */
  coverImage?: string | null;
  createTime?: string | number | null;
}

interface SurveyOption {
  id: number;
  noi_dung: string;
}

export interface NewsDetailItem extends NewsHead {
  images?: Told<{ data: string }>;
  videos?: Told<{ id: number; urlVideo: string }>;
  /** Whether it asks its readers something. */
  isMCQ?: boolean | null;
  /** The kind of question: 1 yes or no, 2 several choices, 3 one choice. */
  loai?: number | null;
  question?: { yes: string; no: string } | null;
  options?: Told<SurveyOption>;
  /** The user's answer to a yes or no. */
  dapAnTN?: boolean | null;
  /** The user's choices: their ids, joined by commas. */
  dapAn?: string | null;
}

/** True or false for a yes or no, else the ids of what was chosen, joined by commas. */
export type SurveyAnswer = boolean | string;
