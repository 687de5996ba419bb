import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { put } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { told } from '@/store/told';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

import { getListBienBanTiepNhan, type ReceivingQuery } from './actions';
import { ReceivingSlice } from './slice';
import { receivingRecord } from './types';

const page = { result: [receivingRecord], listChiNhanh: [{ maCN: '', tenCN: '' }] };

export const askReceivingRecords = (query: ReceivingQuery & { page: number }) =>
  told(page, request(`${Endpoints.DEVICE}bien-ban-tiep-nhan`, 'get', query));

export const ReceivingSagas: WatcherList = [
  latest(
    getListBienBanTiepNhan,
    sliceWorker(ReceivingSlice, function* ({ query, loadMore }) {
      const [listBienBan_TiepNhan, { listChiNhanh }] = yield* nextPage({
        held: state => state.BienBanTiepNhan_Reducer.listBienBan_TiepNhan,
        loadMore,
        ask: number => askReceivingRecords({ ...query, page: number }),
        rowsOf: ({ result }) => result,
      });
      yield* put(ReceivingSlice.actions.updateReceivingState({ listBienBan_TiepNhan, listChiNhanh }));
    }),
  ),
];
