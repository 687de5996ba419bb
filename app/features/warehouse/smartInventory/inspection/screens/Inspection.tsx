/*
 * Lists the inspection reports of a chosen warehouse and status, grouped by the day in `ngay_Lap`.
 * The warehouse, the status tab and the search text together form the query, which
 * `PagedListScreen` gets along with the request and the rows held in the slice. Pressing a report
 * opens its detail screen.
 */
import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { texts } from '../../texts';
import { useWarehouse, WarehouseField } from '../../WarehouseField';
import { InspectionReportRow } from '../InspectionReportRow';
import { getListInspectionStart } from '../requests';
import { InspectionSlice } from '../slice';
import { type GiamDinhNPLItem, statusTabs } from '../types';

const idOf = (report: GiamDinhNPLItem) => report.id_GiamDinhNPL;
const dayOf = (report: GiamDinhNPLItem) => report.ngay_Lap;

/**
 * Passes on just the two ids, as the detail screen loads the report itself.
 */
const renderReport = ({ item }: { item: GiamDinhNPLItem }) => {
  const { id_GiamDinhNPL, id_PackingList } = item;
  return (
    <InspectionReportRow
      report={item}
      onPress={() => navigate('InspectionDetail', { id_GiamDinhNPL, id_PackingList })}
    />
  );
};

export default function Inspection() {
  const { listGiamDinhNPL, listKho } = useAppSelector(state => state.InspectionReducer);
  // Until `ready` is true, the query below is undefined, so there are no filters to ask with yet.
  const [kho, setKho, ready] = useWarehouse();
  const [status, setStatus] = useState(statusTabs[0].id);
  const { search, props } = useSearch('type');
  // All fields of the warehouse are spread into the query, as `GiamDinhFilter` extends the
  // warehouse type. On the first tab it is those fields plus status 0 and the search text.
  return (
    <PagedListScreen
      slice={InspectionSlice}
      title={texts.bbgd}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <SegmentedHeader listItem={statusTabs} value={status} onSelectedItem={setStatus} />
        </>
      }
      query={ready ? { ...kho, status, search } : undefined}
      held={listGiamDinhNPL}
      ask={getListInspectionStart}
      idOf={idOf}
      renderItem={renderReport}
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} centred />}
    />
  );
}
