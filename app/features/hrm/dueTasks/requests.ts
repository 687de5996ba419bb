/*
 * Defines the two reads for due tasks, each an action name with the request it makes and the
 * sample its results are shaped by. The strip uses the one in the background, the sheet the other.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import { PREFIX } from '../types';
import { dueItemGroup, dueTaskEntry } from './types';

/**
 * Both helpers are bound to the same prefix and slice, so the action names below have to differ
 * from each other.
 */
const { reads, readsInBackground } = requestsOf(PREFIX, HrmSlice);

/** The due tasks on somebody's timeline. */
export const getHrm_Timeline_PendingToDay = readsInBackground(
  'HRM_GET_TIMELINE_PENDING_TODAY',
  (query: { maNSCheck: string }) =>
    resultsAs([dueTaskEntry], request(Endpoints.HRM_TIMELINE_PENDING_TODAY, 'get', query)),
);

/** How far the items are that somebody's tasks are about. */
export const getHrm_Timeline_PendingUser = reads(
  'HRM_GET_TIMELINE_PENDING_USER',
  (data: { listMaHang: string[]; maNSCheck: string }) =>
    resultsAs([dueItemGroup], request(Endpoints.HRM_TIMELINE_PENDING_USER, 'post', data)),
);
