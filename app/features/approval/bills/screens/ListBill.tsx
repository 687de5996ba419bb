import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { HomeApprovalSlice } from '../../hub/slice';
import { BillListItem } from '../BillListItem';
import { getListBillStart } from '../requests';
import { BillStatusFilters } from '../states';
import type { BillSummaryItem } from '../types';

const idOf = (bill: BillSummaryItem) => bill.id;
const renderBill = ({ item }: { item: BillSummaryItem }) => <BillListItem bill={item} />;

const dayOf = (bill: BillSummaryItem) => bill.ngayLap;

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
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} />}
    />
  );
}
