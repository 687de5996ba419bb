import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { AddButton, FilterIconButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDailySlice } from '@/components/hooks/useDailySlice';
import { FilterSheet } from '@/components/layers/FilterSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { AppSectionList } from '@/components/lists/AppSectionList';
import type { ListProps } from '@/components/lists/PagedListScreen';
import { usePagedList } from '@/components/lists/usePagedList';
import { CheckRow } from '@/components/rows/CheckRow';
import { Divider } from '@/components/rows/Divider';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import type { PagedList } from '@/store/pagedList';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { parseDate } from '@/utils/dates';
import { sectionsBy } from '@/utils/sectionsBy';

import { changeFilter, changeTab, getListTodoAssigned, getListTodoDelivered } from '../actions';
import { ASSIGNED, DELIVERED, TodoSlice } from '../slice';
import { TodoRow } from '../TodoRow';
import type { TodoFilter, TodoItem } from '../types';

const FORMAT = 'DD/MM/YYYY';
const idOf = ({ id }: TodoItem) => String(id);
const giverOf = ({ user }: TodoItem) => `${user?.hoTen ?? ''} - ${user?.tenChucVu ?? ''}`.toUpperCase();

const askAssigned = (_filter: TodoFilter, loadMore: boolean) => getListTodoAssigned(loadMore);
const askDelivered = (_filter: TodoFilter, loadMore: boolean) => getListTodoDelivered(loadMore);
const renderAssigned = ({ item }: { item: TodoItem }) => <TodoRow item={item} />;
const renderDelivered = ({ item }: { item: TodoItem }) => <TodoRow item={item} delivered />;

/**
 * A new filter clears the lists before they are reloaded. Until then an empty list doesn't mean that there are
 * no to-dos.
 */
const readOf = (
  { dataSource }: Pick<ListProps<TodoItem>, 'dataSource'>,
  { next }: PagedList<TodoItem>,
  requesting: boolean,
) =>
  next
    ? { state: requesting ? ('loading' as const) : ('failed' as const), reload: dataSource.reload }
    : dataSource;

function Assigned() {
  const { assigned, filter, requesting } = useAppSelector(state => state.TodoReducer);
  const list = usePagedList({ ...assigned, requesting }, askAssigned, filter, {
    emptyText: Strings.screens.todo.noAssigned,
  });
  return (
    <AppFlatList
      {...list}
      dataSource={readOf(list, assigned, requesting)}
      renderItem={renderAssigned}
      keyExtractor={idOf}
      renderItemSeparator={Divider}
    />
  );
}

function Delivered() {
  const { delivered, filter, requesting } = useAppSelector(state => state.TodoReducer);
  const { data, ...list } = usePagedList({ ...delivered, requesting }, askDelivered, filter, {
    emptyText: Strings.screens.todo.noDelivered,
  });
  return (
    <AppSectionList
      {...list}
      dataSource={readOf(list, delivered, requesting)}
      data={sectionsBy(data, giverOf)}
      renderItem={renderDelivered}
      keyExtractor={idOf}
      renderItemSeparator={Divider}
      headerStyle={styles.header}
      titleSectionStyle={styles.title}
    />
  );
}

export default function TodoList() {
  useDailySlice(TodoSlice);
  const { tabIndex, filter } = useAppSelector(state => state.TodoReducer);
  const [filters, setFilters] = useState(false);
  const texts = Strings.screens.todo;
  return (
    <FeatureScreen
      slice={TodoSlice}
      busy={false}
      title={texts.list}
      right={
        <>
          <FilterIconButton
            filtered={!filter.includeDone}
            onPress={() => setFilters(true)}
            style={styles.filter}
          />
          <AddButton onPress={() => navigate('TodoDetails')} />
        </>
      }
    >
      <SegmentedHeader
        listItem={[
          { id: ASSIGNED, name: texts.listAssigned.toUpperCase() },
          { id: DELIVERED, name: texts.listDelivered.toUpperCase() },
        ]}
        value={tabIndex}
        onSelectedItem={id => dispatch(changeTab(id))}
      />
      {tabIndex === DELIVERED ? <Delivered /> : <Assigned />}
      <FilterSheet
        visible={filters}
        onClose={() => setFilters(false)}
        value={filter}
        onApply={applied => dispatch(changeFilter(applied))}
      >
        {(draft, change) => (
          <>
            <PeriodField
              required
              kind="range"
              label={Strings.common.time}
              value={{ from: parseDate(draft.from, FORMAT)!, to: parseDate(draft.to, FORMAT)! }}
              onChange={({ from, to }) => change({ from: from.format(FORMAT), to: to.format(FORMAT) })}
            />
            <CheckRow
              title={texts.includeDone}
              checked={draft.includeDone}
              onChange={includeDone => change({ includeDone })}
            />
          </>
        )}
      </FilterSheet>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  filter: { marginRight: scaleSize(10) },
  header: { backgroundColor: AppColors.section, marginBottom: 0 },
  title: AppTexts.onColour,
});
