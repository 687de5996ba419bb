/*
 * Builds a slice's worker for reading suggested rolls page by page. The caller supplies the
 * request, the place of the held list and the action that stores the new one.
 */
import type { AppAction } from '@/store/createReducer';
import { put } from '@/store/effects';
import type { FeatureSlice } from '@/store/featureSlice';
import { nextPage } from '@/store/nextPage';
import type { PagedList } from '@/store/pagedList';
import { sliceWorker } from '@/store/workers';

import { idOfRoll, type TheKhoCuonItem } from '../types';
import type { suggestionsAt } from './requests';
import type { SuggestionFilter } from './types';

type Rolls = PagedList<TheKhoCuonItem>;

/** Reads a page of the rolls that could be issued for a material. */
export const readSuggestions = (
  slice: FeatureSlice,
  ask: ReturnType<typeof suggestionsAt>,
  held: (state: App.State) => Rolls,
  keep: (held: { listTheKhoCuon_Suggest: Rolls }) => AppAction,
) =>
  sliceWorker(slice, function* ({ query, loadMore }: { query: SuggestionFilter; loadMore: boolean }) {
    const [listTheKhoCuon_Suggest] = yield* nextPage({
      held,
      loadMore,
      // `nextPage` determines the page number; the filter stays as the screen sent it.
      ask: page => ask({ ...query, page }),
      rowsOf: ({ result }) => result,
      idOf: idOfRoll,
    });
    // Reached only once the page has been read, so an error thrown before leaves the held list
    // unchanged.
    yield* put(keep({ listTheKhoCuon_Suggest }));
  });
