import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { useSliceStatus } from '@/components/screens/BusyAndError';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

import { getListNews } from '../actions';
import { NewsListView } from '../NewsListView';
import { NewsSlice } from '../slice';

const ask = (text: string, loadMore: boolean) => getListNews(loadMore, text);

export default function News() {
  const { data } = useAppSelector(state => state.NewsReducer);
  const { requesting } = useSliceStatus(NewsSlice);
  const { search, props } = useSearch('pause');
  return (
    <PagedListScreen
      slice={NewsSlice}
      title={Strings.screens.welcome.functions.news}
      search={{ ...props, placeHolder: 'Tìm tên tài liệu' }}
      query={search}
      held={data}
      ask={ask}
      busy={requesting}
      reloads={false}
      renderList={list => <NewsListView {...list} emptyText={list.emptyText ?? Strings.screens.news.empty} />}
    />
  );
}
