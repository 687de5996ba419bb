/*
 * Diagram of the locations in one accessory warehouse, with a search and a warehouse filter. The
 * chosen warehouse and the search text form the query for `getListDiagramAttachment`; the cells
 * and the choices of the filter are both read from the slice. Pressing a cell opens its location.
 */
import { useKeptSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { LocationCell } from '@/components/locations/LocationCell';
import { LocationDiagram } from '@/components/locations/LocationDiagram';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { ageOf } from '../../../diagram/diagram';
import { emptyOf, WarehouseField } from '../../../WarehouseField';
import { useAccessoryWarehouse } from '../../warehouse';
import { getListDiagramAttachment } from '../requests';
import { AccessoryDiagramSlice } from '../slice';
import type { TrucQuanLocation } from '../types';
import { ageColor, fillBar } from '../visual';

/**
 * Gives five lines in a fixed order, as a missing value gets its placeholder: a location without
 * goods starts with `KH: (trống)` and ends with `Date: (trống)`.
 */
const linesOf = (cell: TrucQuanLocation) => [
  cell.tenKhachHang || 'KH: (trống)',
  cell.maHang || 'MH: (trống)',
  cell.tenChungLoaiVatTu || 'Type: (trống)',
  cell.tenMau_VatTu || 'Color: (trống)',
  cell.ngay_NhapKho ? formatDate(cell.ngay_NhapKho, 'DD/MM/YYYY') : 'Date: (trống)',
];

/**
 * The strip shows the age of the stock, the bar how many of the cartons that fit are there: 4
 * where 10 fit fill 40 percent.
 */
const renderCell = (cell: TrucQuanLocation) => (
  <LocationCell
    name={cell.ma_ViTriKho}
    stripColor={ageColor(ageOf(cell.ngay_NhapKho))}
    lines={linesOf(cell)}
    fill={fillBar(cell)}
    onPress={() => navigate('KhoPL_TrucQuan_Detail', { id_ViTriKho: cell.id_ViTriKho })}
  />
);

const titleOf = ({ title }: { title: string }) => title;

export default function KhoPL_TrucQuan() {
  const { listDiagram, listKho } = useAppSelector(state => state.KhoPL_TrucQuan_Reducer);
  // The query stays undefined until `ready`, as the default warehouse may still be replaced by the
  // stored choice.
  const [kho, setKho, ready] = useAccessoryWarehouse();
  const { search, props } = useKeptSearch();
  return (
    <PagedListScreen
      slice={AccessoryDiagramSlice}
      title="Trực quan kho PL"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={<WarehouseField items={listKho} value={kho} onChange={setKho} />}
      query={ready ? { id_Kho: kho.id_Kho, search } : undefined}
      held={listDiagram}
      ask={getListDiagramAttachment}
      {...emptyOf(kho)}
      renderList={({ data, ...list }) => (
        <LocationDiagram
          {...list}
          cells={data}
          columns={2}
          titleOf={titleOf}
          renderCell={renderCell}
          search={search}
        />
      )}
    />
  );
}
