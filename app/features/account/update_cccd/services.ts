/*
 * Sends the feature's requests to the back end and types their replies; the sagas call these
 * functions and unpack `results`.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { formBody } from '@/services/formBody';
import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import type {
  CccdCheckReply,
  CccdCheckRequest,
  CccdDetail,
  CccdHistoryEntry,
  CccdUpdate,
  PastUpdate,
} from './types';

/**
 * Saving and listing share one address and differ by method: `post` saves an update, `get` lists
 * them.
 */
const Endpoints = {
  CCCD_CHECK: main('citizen-id/check'),
  CCCD_UPDATE: main('citizen-id/updates'),
  CCCD_HISTORY: main('citizen-id/updates'),
  CCCD_HISTORY_DETAIL: main('citizen-id/updates/{idNhanSu}'),
};

export const check = (data: CccdCheckRequest) =>
  request<{ results: CccdCheckReply | null }>(Endpoints.CCCD_CHECK, 'post', data);

/**
 * Both photos are split off so that they enter the form once, under their own names, followed by
 * the card's other fields.
 */
export const update = ({ mat_truoc, mat_sau, ...card }: CccdUpdate) =>
  request<{ message: string }>(
    Endpoints.CCCD_UPDATE,
    'post',
    formBody([['mat_truoc', mat_truoc], ['mat_sau', mat_sau], ...Object.entries(card)]),
  );

export const getHistory = (query: { page: number }) =>
  request<{ results: Told<CccdHistoryEntry> }>(Endpoints.CCCD_HISTORY, 'get', query);

/**
 * The person's id fills the placeholder in the address, while `createdAt` is sent as a parameter
 * to tell that person's updates apart.
 */
export const getDetail = ({ idNhanSu, createdAt }: PastUpdate) =>
  request<{ results: CccdDetail }>(fillUrl(Endpoints.CCCD_HISTORY_DETAIL, { idNhanSu }), 'get', {
    createdAt,
  });
