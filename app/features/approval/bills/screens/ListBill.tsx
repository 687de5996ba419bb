import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSearch } from '@/components/hooks/useSearch';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { type ListProps, PagedListScreen } from '@/components/lists/PagedListScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors, font, scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

import { HomeApprovalSlice } from '../../hub/slice';
import { getListBillStart } from '../actions';
import { BillListItem } from '../BillListItem';
import { BillStatusFilters } from '../states';
import type { BillSummaryItem } from '../types';

const idOf = (bill: BillSummaryItem) => bill.id;
const renderBill = ({ item }: { item: BillSummaryItem }) => <BillListItem bill={item} />;

const Gap = () => <View style={styles.gap} />;

function BillsByDay({ data, emptyText = Strings.common.emptyList, ...list }: ListProps<BillSummaryItem>) {
  const sections = useMemo(() => sectionsBy(data, bill => bill.ngayLap), [data]);
  return (
    <AppSectionList
      {...list}
      data={sections}
      renderItemSeparator={Gap}
      emptyText={emptyText}
      headerStyle={styles.day}
      titleSectionStyle={styles.dayText}
    />
  );
}

export default function ListBill() {
  const { title, type } = useParams<'ListBill'>();
  const { listBill } = useAppSelector(state => state.HomeApprovalReducer);
  const [status, setStatus] = useState(BillStatusFilters[0].id);
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={HomeApprovalSlice}
      title={title}
      search={{ ...props, placeHolder: title }}
      filters={<SegmentedHeader listItem={BillStatusFilters} value={status} onSelectedItem={setStatus} />}
      query={{ status, type, search }}
      held={listBill}
      ask={getListBillStart}
      idOf={idOf}
      renderItem={renderBill}
      renderList={list => <BillsByDay {...list} />}
    />
  );
}

const styles = StyleSheet.create({
  gap: { height: scaleSize(8) },
  day: { backgroundColor: AppColors.deepAccent, paddingVertical: scaleSize(6) },
  dayText: font(13, 'bold', AppColors.white),
});
