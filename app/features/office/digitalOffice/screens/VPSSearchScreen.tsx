/*
 * Searches all documents of the digital office by text, source, kind and department. The header
 * supplies the text and opens the filter sheet, whose choices are kept here; both flow into the
 * list's search. Catalogs and waiting count are loaded together, and refreshing the list reloads
 * them as well.
 */
import { useState } from 'react';

import { useLoad } from '@/components/hooks/useLoad';
import { useSearch } from '@/components/hooks/useSearch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';

import { getDM_Filter_VPS } from '../actions';
import { DocumentList } from '../DocumentList';
import { VPSSlice } from '../slice';
import type { VPSDocumentItem } from '../types';
import { type OfficeFilter, VPSFilterModal } from '../VPSFilterModal';
import { VPSHeader } from '../VPSHeader';

/**
 * The row's `ID` is called `Id_VanBan` in the route parameters.
 */
const open = ({ ID, ID_Nguon }: VPSDocumentItem) =>
  navigate('VanPhongSo', { data: { Id_VanBan: ID, ID_Nguon } });

interface ListProps {
  noiDung: string;
  filter: OfficeFilter;
  onRefresh: () => void;
}

/**
 * A choice that isn't made is sent as 0, which stands for all: with just kind 3 chosen,
 * `idLoaiVanBan` is 3 and the other two ids are 0.
 */
const VPSSearchList = ({ noiDung, filter: { nguonVB, loaiVB, donVi }, onRefresh }: ListProps) => (
  <DocumentList
    search={{
      idNguon: nguonVB?.ID ?? 0,
      idBoPhan: donVi?.ID ?? 0,
      idLoaiVanBan: loaiVB?.ID ?? 0,
      noiDung,
      status_route: 'VPS',
    }}
    onOpen={open}
    onRefresh={onRefresh}
  />
);

export default function VPSSearchScreen() {
  const { search, props } = useSearch('submit');
  // Empty means no restriction. A choice with id 0 doesn't mark the header as filtered either.
  const [filter, setFilter] = useState<OfficeFilter>({});
  const [filtering, setFiltering] = useState(false);
  // Reloads the number of waiting documents too, which changes with each decision.
  const catalogs = useLoad(getDM_Filter_VPS());
  return (
    <FeatureScreen
      slice={VPSSlice}
      busy={false}
      header={
        <VPSHeader
          waiting={catalogs}
          onSearch={props.onSearch}
          onShowFilter={() => setFiltering(true)}
          filtered={Object.values(filter).some(choice => choice?.ID)}
        />
      }
    >
      <VPSSearchList noiDung={search} filter={filter} onRefresh={catalogs.reload} />
      <VPSFilterModal
        visible={filtering}
        onClose={() => setFiltering(false)}
        read={catalogs}
        onApply={setFilter}
      />
    </FeatureScreen>
  );
}
