import { latest, type WatcherList } from '@/store/watchers';

import { type PageAsked, readPage } from '../readPage';
import * as actions from './actions';
import * as services from './services';
import { IdeasReportSlice as slice } from './slice';
import type { DoiQuaItem, ExchangeQuery } from './types';

const { updateIdeasReportState } = slice.actions;

const exchangesIn = (list: 'data' | 'dataDuyet') =>
  readPage<ExchangeQuery, DoiQuaItem>({
    slice,
    held: state => state.IdeasReportReducer[list],
    write: rows => updateIdeasReportState({ [list]: rows }),
    ask: services.getExchanges,
    idOf: ({ id_YTuong_DoiQua }) => id_YTuong_DoiQua,
  });
const [ofPerson, ofEverybody] = [exchangesIn('data'), exchangesIn('dataDuyet')];

const isOfPerson = ({ query }: PageAsked<ExchangeQuery>) => query.type === 'user';

export const GiftSagas: WatcherList = [
  latest(
    actions.getListDoiQua_IdeasReport,
    (action, sends) => (isOfPerson(action.payload!) ? ofPerson : ofEverybody)(action, sends),
    isOfPerson,
  ),
  latest(
    actions.getIdeaListTotal_IdeasReport,
    readPage({
      slice,
      held: state => state.IdeasReportReducer.listIdeaTotal,
      write: listIdeaTotal => updateIdeasReportState({ listIdeaTotal }),
      ask: services.getScoredIdeas,
      // It has no number.
      idOf: () => undefined,
    }),
  ),
];
