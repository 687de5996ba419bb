/*
 * Searches the documents of the digital office by text and by filters. The screen holds the text
 * and whether the filter sheet is open, because its header sets both; the list below holds the
 * chosen filters. One reading of the filter choices serves the header as well as the sheet.
 */
import { useState } from 'react';

import { type Reading, useRead } from '@/components/hooks/useRead';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';

import { getDM_Filter_VPS } from '../actions';
import { DocumentList } from '../DocumentList';
import { VPSSlice } from '../slice';
import type { VPSDocumentItem } from '../types';
import { type OfficeFilter, VPSFilterModal } from '../VPSFilterModal';
import { VPSHeader } from '../VPSHeader';

/**
 * The route expects the document's own ID under the name `Id_VanBan`; the source's ID goes along
 * under its own name.
 */
const open = ({ ID, ID_Nguon }: VPSDocumentItem) =>
  navigate('VanPhongSo', { data: { Id_VanBan: ID, ID_Nguon } });

interface ListProps {
  noiDung: string;
  /** Whether the user is choosing what to look among. */
  filtering: boolean;
  onEndFiltering: () => void;
  /** How what they can choose is read. */
  read: Reading;
}

function VPSSearchList({ noiDung, filtering, onEndFiltering, read }: ListProps) {
  // Starts empty, so the search carries 0 for source, department and type until the sheet applies
  // a choice. A filter that is later left out goes back to 0 as well.
  const [{ nguonVB, loaiVB, donVi }, setFilter] = useState<OfficeFilter>({});
  return (
    <>
      <DocumentList
        search={{
          idNguon: nguonVB?.ID ?? 0,
          idBoPhan: donVi?.ID ?? 0,
          idLoaiVanBan: loaiVB?.ID ?? 0,
          noiDung,
          status_route: 'VPS',
        }}
        onOpen={open}
      />
      <VPSFilterModal visible={filtering} onClose={onEndFiltering} read={read} onApply={setFilter} />
    </>
  );
}

export default function VPSSearchScreen() {
  const [noiDung, setText] = useState('');
  const [filtering, setFiltering] = useState(false);
  // Their number follows what is decided meanwhile.
  const catalogs = useRead(getDM_Filter_VPS());
  return (
    <FeatureScreen
      slice={VPSSlice}
      busy={false}
      header={<VPSHeader waiting={catalogs} onSearch={setText} onShowFilter={() => setFiltering(true)} />}
    >
      <VPSSearchList
        noiDung={noiDung}
        filtering={filtering}
        onEndFiltering={() => setFiltering(false)}
        read={catalogs}
      />
    </FeatureScreen>
  );
}
