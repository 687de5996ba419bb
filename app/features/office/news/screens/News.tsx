import { useCallback } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { getListNews, onChangeRate } from '../actions';
import { NewsListView } from '../NewsListView';
import { getAudioUrl } from '../requests';
import { NewsSlice } from '../slice';
import type { NewsItem } from '../types';

const ask = (text: string, loadMore: boolean) => getListNews(loadMore, text);

const rate = ({ id }: NewsItem, value: number) =>
  void AppGlobals.coverUntil(dispatchAndWait(onChangeRate(id, value)));

export default function News() {
  const { data } = useAppSelector(state => state.NewsReducer);
  const { search, props } = useSearch('pause');
  // Ignores the response if the list has been closed: no audio must start then.
  const askAddress = useLoadOnDemand();
  const findAudio = useCallback(
    (id: number, onSuccess: (audio: { url: string }) => void) =>
      void AppGlobals.coverUntil(askAddress(getAudioUrl(id, onSuccess))),
    [askAddress],
  );
  return (
    <PagedListScreen
      slice={NewsSlice}
      title={Strings.screens.welcome.functions.news}
      search={{ ...props, placeHolder: 'Tìm tên tài liệu' }}
      query={search}
      held={data}
      ask={ask}
      reloads={false}
      renderList={list => (
        <NewsListView
          {...list}
          rate={rate}
          findAudio={findAudio}
          emptyText={list.emptyText ?? Strings.screens.news.empty}
        />
      )}
    />
  );
}
