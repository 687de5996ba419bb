import { request } from '@/services/request';
import type { Told } from '@/utils/common';

import { Endpoints } from '../endpoints';
import type { HrmPost, ReactionEntry } from '../types';
import type { Reaction } from './actions';

export const react = (reaction: Reaction) =>
  request<{ results: HrmPost }>(Endpoints.HRM_REACTION_POST, 'post', reaction);

export const getReactions = (query: Omit<Reaction, 'idReaction'>) =>
  request<{ results: Told<ReactionEntry> }>(Endpoints.HRM_GET_LIST_REACTION, 'get', query);
