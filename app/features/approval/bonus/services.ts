import { production } from '@/config/endpoints';
import { request } from '@/services/request';

import type { BonusReply } from './types';

export const Endpoints = {
  CBC_GET_REWARD_DSSX: production('reward-dssx'),
  CBC_UPDATE_REWARD_DSSX: production('reward-dssx/update'),
};

export const getDay = (query: { ngay: string } | { id: number | string }) =>
  request<BonusReply>(Endpoints.CBC_GET_REWARD_DSSX, 'get', query);

export const update = (ID_KhenThuong: number, trangThai: number) =>
  request(Endpoints.CBC_UPDATE_REWARD_DSSX, 'put', { ID_KhenThuong, trangThai });
