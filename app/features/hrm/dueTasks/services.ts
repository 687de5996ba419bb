/*
 * Makes the two due-task calls: the tasks by GET with a query, the items by POST, as their list of
 * codes goes in the body.
 */
import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import { Endpoints } from '../endpoints';
import type { DueItemGroup, DueTaskEntry } from './types';

export const getDueTasks = (query: { maNSCheck: string }) =>
  request<{ results: Told<DueTaskEntry> }>(Endpoints.HRM_TIMELINE_PENDING_TODAY, 'get', query);
export const getDueItems = (data: { listMaHang: string[]; maNSCheck: string }) =>
  request<{ results: Told<DueItemGroup> }>(Endpoints.HRM_TIMELINE_PENDING_USER, 'post', data);
