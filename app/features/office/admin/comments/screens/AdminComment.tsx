/*
 * Shows the pending comments in sections, one for each news item. The paging hook works on the
 * flat rows, while the section list draws the grouped copy that the sagas keep beside them in the
 * store.
 */
import { StyleSheet } from 'react-native';

import { AppSectionList } from '@/components/lists/AppSectionList';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { AppTexts } from '@/theme';

import { getComments } from '../actions';
import { PendingCommentRow } from '../PendingCommentRow';
import { AdminCommentSlice } from '../slice';
import type { PendingComment } from '../types';

/**
 * This list has no search, so the query is null and gets ignored.
 */
const ask = (_query: null, loadMore: boolean) => getComments(loadMore);
const renderItem = ({ item }: { item: PendingComment }) => <PendingCommentRow comment={item} />;
const keyOf = ({ id }: PendingComment) => String(id);

export default function AdminComment() {
  // Holds the flat results and the sections made from them; a change to one has to reach the
  // other.
  const { data: held, requesting } = useAppSelector(state => state.AdminCommentReducer);
  // "No data" is said only once the back end has no more.
  const emptyText = held.next ? '' : 'No data';
  // The hook's data just decides whether there is something to show: if it is empty the sections
  // are withheld too, which leaves room for the empty text.
  const { data, ...list } = usePagedList({ ...held, requesting }, ask, null, { emptyText });
  return (
    <FeatureScreen slice={AdminCommentSlice} title={Strings.screens.admin.acceptComment}>
      <AppSectionList
        {...list}
        data={data.length ? held.prepareData : []}
        renderItem={renderItem}
        keyExtractor={keyOf}
        titleSectionStyle={styles.title}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  title: AppTexts.heading,
});
