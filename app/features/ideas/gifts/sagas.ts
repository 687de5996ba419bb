/*
 * Connects the two paging actions to the services that answer them. For each, `readPage` is told
 * where the list is held, how to write it back, whom to ask and how to identify a row.
 */
import { latest, type WatcherList } from '@/store/watchers';

import { readPage } from '../readPage';
import * as actions from './actions';
import * as services from './services';
import { IdeasReportSlice as slice } from './slice';
import type { ExchangeQuery } from './types';

const { updateIdeasReportState } = slice.actions;

/** One person's own, or those that are to be confirmed. */
const listOf = ({ type }: ExchangeQuery) => (type === 'user' ? 'data' : 'dataDuyet');

/**
 * The first watcher also passes on the field name for its query, 'data' or 'dataDuyet', the same
 * value that selects the list.
 */
export const GiftSagas: WatcherList = [
  latest(
    actions.getListDoiQua_IdeasReport,
    readPage({
      slice,
      // Must name the same field as `write`, or a page would be combined with the wrong list.
      held: (state, query) => state.IdeasReportReducer[listOf(query)],
      write: (exchanges, query) => updateIdeasReportState({ [listOf(query)]: exchanges }),
      ask: services.getExchanges,
      idOf: ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua,
    }),
    ({ query }) => listOf(query),
  ),
  latest(
    actions.getIdeaListTotal_IdeasReport,
    readPage({
      slice,
      // One field serves every query, so no choice by query is needed here.
      held: state => state.IdeasReportReducer.listIdeaTotal,
      write: listIdeaTotal => updateIdeasReportState({ listIdeaTotal }),
      ask: services.getScoredIdeas,
      // It has no number.
      idOf: () => undefined,
    }),
  ),
];
