import { request } from '@/services/request';
import type { Told } from '@/utils/common';
import { randomID } from '@/utils/ids';

import { Endpoints } from '../endpoints';
import type { HrmPost, ReactionEntry } from '../types';
import type { Reaction } from './actions';

/** Under a new key each time: a like after a love is none that was sent before the love and never answered. */
export const react = (reaction: Reaction) =>
  request<{ results: HrmPost }>(Endpoints.HRM_REACTION_POST, 'post', reaction, true, {
    'Idempotency-Key': randomID(),
  });

export const getReactions = (query: Omit<Reaction, 'idReaction'>) =>
  request<{ results: Told<ReactionEntry> }>(Endpoints.HRM_GET_LIST_REACTION, 'get', query);
