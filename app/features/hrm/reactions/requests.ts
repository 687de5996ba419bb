/*
 * Sends a reaction and reads who has reacted, with both responses fitted to known shapes.
 * `askReactions` is used twice: by the saga to recount after a reaction, and by the action for the
 * list screen.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs, resultsAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { HrmSlice } from '../slice';
import { post, PREFIX, reactionEntry } from '../types';
import type { Reaction } from './actions';

/**
 * `results` may be absent; the saga then goes on with the post it holds.
 */
export const react = (reaction: Reaction) =>
  responseAs({ results: maybe(post) }, request(Endpoints.HRM_REACTION_POST, 'post', reaction));

export const askReactions = (query: Omit<Reaction, 'idReaction'>) =>
  resultsAs([reactionEntry], request(Endpoints.HRM_GET_LIST_REACTION, 'get', query));
export const getHrm_ListReaction = requestsOf(PREFIX, HrmSlice).reads('HRM_GET_LIST_REACTION', askReactions);
