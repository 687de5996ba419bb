import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { LocationCell } from '@/components/locations/LocationCell';
import { LocationDiagram } from '@/components/locations/LocationDiagram';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatNumber } from '@/utils/numbers';

import { texts } from '../../texts';
import { emptyOf, useWarehouse, WarehouseField } from '../../WarehouseField';
import { ageColor, ageOf, linesOf, titleOf } from '../diagram';
import { getInventoryDiagram } from '../requests';
import { DiagramSlice } from '../slice';
import type { TrucQuanItem } from '../types';

const renderCell = (cell: TrucQuanItem) => (
  <LocationCell
    name={cell.ngan}
    stripColor={ageColor(ageOf(cell.ngay_NhapKho))}
    lines={linesOf(cell)}
    fill={{ percent: cell.phanTram, text: String(formatNumber(cell.phanTram)), half: 50 }}
    onPress={() => navigate('DiagramDetail', { id_ViTriKho: cell.id_ViTriKho })}
  />
);

export default function Diagram() {
  const { listDiagram, listKho } = useAppSelector(state => state.DiagramReducer);
  const [kho, setKho, khoRead] = useWarehouse();
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={DiagramSlice}
      title={texts.diagrams}
      search={{ ...props, placeHolder: Strings.common.buttonSearch }}
      filters={<WarehouseField items={listKho} value={kho} onChange={setKho} />}
      query={khoRead ? { ...kho, search } : undefined}
      held={listDiagram}
      ask={getInventoryDiagram}
      {...emptyOf(kho)}
      renderList={({ data, ...list }) => (
        <LocationDiagram
          {...list}
          cells={data}
          columns={3}
          titleOf={titleOf}
          renderCell={renderCell}
          search={search}
        />
      )}
    />
  );
}
