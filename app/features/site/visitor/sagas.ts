import type { AxiosResponse } from 'axios';

import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askInvitations, askParties, askVisits } from './requests';
import { CustomerSlice } from './slice';

type Lists = 'listCustomerInOut' | 'listCustomerCategory' | 'listAppointment';
type RowOf<List extends Lists> =
  App.State['CustomerReducer'][List] extends PagedList<infer Row> ? Row : never;

const pageWorker = <List extends Lists, Q>(
  list: List,
  ask: (query: Q & { page: number }) => Promise<AxiosResponse<{ result: RowOf<List>[] }>>,
  idOf: (row: RowOf<List>) => unknown,
) =>
  sliceWorker(CustomerSlice, function* ({ param, loadMore }: { param: Q; loadMore: boolean }) {
    const [rows] = yield* nextPage({
      held: state => state.CustomerReducer[list] as PagedList<RowOf<List>>,
      loadMore,
      ask: page => ask({ ...param, page }),
      rowsOf: ({ result }) => result,
      idOf,
    });
    yield* put(CustomerSlice.actions.updateCustomerState({ [list]: rows }));
  });

export const CustomerSagas: WatcherList = [
  latest(
    actions.getListCustomerInOut,
    pageWorker('listCustomerInOut', askVisits, ({ id_TheoDoi }) => id_TheoDoi),
  ),
  latest(
    actions.getListCustomerCategory,
    pageWorker('listCustomerCategory', askParties, ({ id_Khach }) => id_Khach),
  ),
  latest(
    actions.getListAppointmentWithCustomer,
    pageWorker('listAppointment', askInvitations, ({ id_GiayMoi }) => id_GiayMoi),
  ),
];
