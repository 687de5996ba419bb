/*
 * Shows the searchable list of news, with rating and audio for its rows. The list comes from
 * NewsReducer, and PagedListScreen gets the search text and the function that asks for pages. Row
 * actions go through one hook, whose busy flag goes to the screen while its callbacks go to the
 * list view.
 */
import { useCallback, useState } from 'react';

import { useAsk } from '@/components/hooks/useAsk';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { Strings } from '@/i18n';
import { perform, useAppSelector } from '@/store/hooks';

import { getAudioUrl, getListNews, onChangeRate } from '../actions';
import { NewsListView } from '../NewsListView';
import { NewsSlice } from '../slice';
import type { NewsItem } from '../types';

/**
 * Swaps the arguments, since getListNews takes loadMore first. At module level it stays the same
 * function on each render.
 */
const ask = (text: string, loadMore: boolean) => getListNews(loadMore, text);

/** What the rows ask of the back end, and whether that is still running. */
function useRowActions() {
  const [busy, setBusy] = useState(false);
  // A programme doesn't begin once the list has been closed.
  const askAddress = useAsk();
  // Takes a promise that has already begun, so the request is under way before busy turns true.
  const wait = useCallback(async (ended: Promise<unknown>) => {
    setBusy(true);
    await ended;
    setBusy(false);
  }, []);
  // A row hands over the whole item, but just its id is sent with the new value.
  const rate = useCallback(
    ({ id }: NewsItem, value: number) => void wait(perform(onChangeRate(id, value))),
    [wait],
  );
  // The address reaches the row through onSuccess; the promise given to wait serves the busy flag
  // alone.
  const findAudio = useCallback(
    (id: number, onSuccess: (audio: { url: string }) => void) =>
      void wait(askAddress(getAudioUrl(id, onSuccess))),
    [wait, askAddress],
  );
  return { busy, rate, findAudio };
}

export default function News() {
  const { data } = useAppSelector(state => state.NewsReducer);
  const { search, props } = useSearch('pause');
  const { busy, ...rowActions } = useRowActions();
  return (
    <PagedListScreen
      slice={NewsSlice}
      title={Strings.screens.welcome.functions.news}
      search={{ ...props, placeHolder: 'Tìm tên tài liệu' }}
      query={search}
      held={data}
      ask={ask}
      busy={busy}
      reloads={false}
      renderList={list => (
        <NewsListView {...list} {...rowActions} emptyText={list.emptyText ?? Strings.screens.news.empty} />
      )}
    />
  );
}
