import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { useAppSelector } from '@/store/hooks';
import { formatNumber } from '@/utils/numbers';

import { texts } from '../../texts';
import { emptyOf, useWarehouse, WarehouseField } from '../../WarehouseField';
import { getPackingListStock } from '../requests';
import { SmartInventorySlice } from '../slice';
import { stockAgeStyle } from '../stock';
import { type StockColumn, StockHead, StockTable } from '../StockTable';
import type { StockItem } from '../types';

const columns: StockColumn<StockItem>[] = [
  { title: 'Tên vải', width: '46%', texts: ({ chungLoai, tenMau, soKien }) => [chungLoai, tenMau, soKien] },
  { title: 'Số cuộn', width: '16%', figure: ({ soCuon }) => soCuon },
  { title: 'YDS', width: '22%', figure: ({ soLuong }) => formatNumber(soLuong) },
  {
    title: 'TG',
    width: '16%',
    figure: ({ tuoiTon }) => formatNumber(tuoiTon),
    look: ({ tuoiTon }) => stockAgeStyle(tuoiTon),
  },
];

export default function Stock() {
  const { listStock, listKho } = useAppSelector(state => state.SmartInventoryReducer);
  const [kho, setKho, khoRead] = useWarehouse();
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={SmartInventorySlice}
      title={texts.stock}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <StockHead columns={columns} />
        </>
      }
      query={khoRead ? { id_Kho: kho.id_Kho } : undefined}
      held={listStock}
      ask={getPackingListStock}
      {...emptyOf(kho)}
      renderList={list => <StockTable {...list} columns={columns} search={search} />}
    />
  );
}
