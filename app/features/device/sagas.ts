/*
 * Loads the paged lists of DeviceSlice. Each entry of DeviceSaga ties an action to a slice field,
 * a path and a sample row; the worker for that action takes the held list from the store, asks for
 * a page, and writes the resulting list back to the same field. A further list needs a field in
 * the slice, an action and an entry here.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import type { ActionCreator } from '@/store/actions';
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { told } from '@/store/told';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import {
  getDeviceErrorHistory,
  getDeviceMantainHistory,
  getListMantainVersionSecond,
  getListPhuTungCreate,
  getListRepairHistory,
} from './lists';
import { maintenance, plannedLine } from './maintenance/types';
import { repair, repairRequest } from './repairs/types';
import { DeviceSlice } from './slice';
import { sparePart } from './types';

type Lists = typeof DeviceSlice.initial;
/**
 * Gives never for a field that isn't a paged list, so that no sample row would fit it in a call of
 * pages.
 */
type RowOf<Field extends keyof Lists> = Lists[Field] extends PagedList<infer Row> ? Row : never;

interface Source<Row> {
  path: string;
  /**
   * A sample, not data: its type has to match the rows of the slice field, and told receives it as
   * the shape of the result.
   */
  row: Row;
  /**
   * The field that identifies a row to nextPage. It needn't be a number: spare parts go by their
   * kyHieu, which is text.
   */
  id: keyof Row;
}

/** Reads a list of the slice. */
const pages = <Field extends keyof Lists>(
  ask: ActionCreator<any[], { query: object; loadMore: boolean }>,
  field: Field,
  { path, row, id }: Source<RowOf<Field>>,
) =>
  latest(
    ask,
    sliceWorker(DeviceSlice, function* ({ query, loadMore }) {
      const [list] = yield* nextPage({
        held: state => state.DeviceReducer[field] as PagedList<RowOf<Field>>,
        loadMore,
        // The page stands after the spread, so it replaces a page that the query might carry.
        ask: page => told({ result: [row] }, request(Endpoints.DEVICE + path, 'get', { ...query, page })),
        rowsOf: ({ result }) => result,
        idOf: held => held[id],
      });
      // Reached only when nextPage has returned; if it throws, the field keeps the list it had.
      yield* put(DeviceSlice.actions.updateDeviceState({ [field]: list }));
    }),
  );

export const DeviceSaga: WatcherList = [
  pages(getDeviceErrorHistory, 'listErrorHistory', {
    path: 'suachua',
    row: repairRequest,
    id: 'id_YeuCau',
  }),
  pages(getListRepairHistory, 'repairHistory', {
    path: 'v2/sua-chua',
    row: repair,
    id: 'id_SuaChua',
  }),
  pages(getDeviceMantainHistory, 'listMantainHistory', {
    path: 'mantain_history',
    row: plannedLine,
    id: 'id_LichBaoDuong_ChiTiet',
  }),
  pages(getListMantainVersionSecond, 'listBaoDuongNew', {
    path: 'v3/bao-duong',
    row: maintenance,
    id: 'id_BaoDuong_CT',
  }),
  pages(getListPhuTungCreate, 'listPhuTung', {
    path: 'listphutung',
    row: sparePart,
    id: 'kyHieu',
  }),
];
