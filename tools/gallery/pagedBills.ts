/*
 * Holds a paged list of bills that answers from made-up data instead of a server. Dispatching
 * `getBills` starts the worker, which notes the requested page in `asked`, fetches it through
 * `fetchPage` and puts the rows back into the slice. The next page number comes from the slice
 * itself, so the state must be read before a request is made.
 */
import type { AxiosResponse } from 'axios';

import { actionsOf } from '@/store/actions';
import type { SlicesState } from '@/store/createReducer';
import { put, select } from '@/store/effects';
import { featureSlice } from '@/store/featureSlice';
import { fetchPage } from '@/store/fetchPage';
import { emptyPage, requestKeyOf } from '@/store/pagedList';
import { latest, type WatcherList } from '@/store/watchers';
import { sliceWorker } from '@/store/workers';

export interface Bill {
  id: number;
  kho: string;
  ngay: string;
}

export interface BillQuery {
  kho: string;
}

const PREFIX = 'tools/gallery/';

export const BillSlice = featureSlice('GalleryBill', {
  ...emptyPage<Bill>(),
  /** Every page requested so far. */
  asked: [] as string[],
});

/**
 * The sagas come through a function because they are declared further down and need `getBills`
 * themselves.
 */
export const getBills = actionsOf(PREFIX, async () => GalleryBillSagas)(
  'GALLERY_LIST_BILLS',
  (query: BillQuery, loadMore: boolean) => ({ ...query, loadMore }),
);

const pageSize = 15;
/**
 * At 15 rows a page, 40 bills give pages of 15, 15 and 10, 3 give one short page and 0 an empty
 * list.
 */
const counts: Record<string, number> = { 'Kho vải': 40, 'Kho phụ liệu': 3, 'Kho trống': 0 };

const billsOf = (kho: string): Bill[] =>
  Array.from({ length: counts[kho] }, (_, index) => ({
    id: 1000 - index,
    kho,
    ngay: `${String(28 - Math.floor(index / 6)).padStart(2, '0')}/05/2026`,
  }));

async function askPage(kho: string, page: number) {
  await new Promise(resolve => setTimeout(resolve, 300));
  // An unknown warehouse simulates a network error.
  if (!(kho in counts)) throw new Error('Network Error');
  return { data: billsOf(kho).slice((page - 1) * pageSize, page * pageSize) } as AxiosResponse<Bill[]>;
}

const GalleryBillSagas: WatcherList = [
  latest(
    getBills,
    sliceWorker(BillSlice, function* ({ kho, loadMore }) {
      const held = yield* select(state => state.GalleryBillReducer);
      const page = loadMore ? held.page + 1 : 1;
      // Noted before the request, so a page whose request fails is listed too.
      yield* put(BillSlice.actions.updateGalleryBillState({ asked: [...held.asked, `${kho} ${page}`] }));
      const [rows] = yield* fetchPage({
        held: state => state.GalleryBillReducer,
        loadMore,
        ask: () => askPage(kho, page),
        rowsOf: (bills: Bill[]) => bills,
      });
      // Built with `loadMore` false whichever page was asked, so the key depends on the warehouse
      // alone.
      const answers = requestKeyOf(getBills({ kho }, false));
      yield* put(BillSlice.actions.updateGalleryBillState({ ...rows, requestKey: answers }));
    }),
  ),
];

const slices = [BillSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

/** Feature with a paged list in its slice. */
export const pagedBills = {
  key: 'gallery-bills',
  slices,
};
