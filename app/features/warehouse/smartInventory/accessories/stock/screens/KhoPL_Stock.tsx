import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { useAppSelector } from '@/store/hooks';
import { formatNumber } from '@/utils/numbers';

import { type StockColumn, StockHead, StockTable } from '../../../stock/StockTable';
import { emptyOf, WarehouseField } from '../../../WarehouseField';
import { useAccessoryWarehouse } from '../../warehouse';
import { getListStockReportInventoryAttachment } from '../requests';
import { StockReportSlice } from '../slice';
import type { StockReportRow } from '../types';

const columns: StockColumn<StockReportRow>[] = [
  { title: 'Chủng loại', width: '24%', texts: ({ tenChungLoaiVatTu }) => [tenChungLoaiVatTu] },
  { title: 'Màu', width: '16%', texts: ({ tenMau }) => [tenMau] },
  { title: 'Cỡ', width: '14%', texts: ({ tenCo }) => [tenCo] },
  { title: 'Nhập', width: '17%', figure: ({ soLuong_DaNhap }) => formatNumber(soLuong_DaNhap) },
  { title: 'Qty', width: '17%', figure: ({ soLuong_ConLai }) => formatNumber(soLuong_ConLai) },
  { title: 'Days', width: '12%', figure: ({ soNgay_LuuKho }) => formatNumber(soNgay_LuuKho) },
];

export default function KhoPL_Stock() {
  const { listStock, listKho } = useAppSelector(state => state.Report_Attachment_Reducer);
  const [kho, setKho, ready] = useAccessoryWarehouse();
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={StockReportSlice}
      title="Stock kho phụ liệu"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <WarehouseField items={listKho} value={kho} onChange={setKho} />
          <StockHead columns={columns} />
        </>
      }
      query={ready ? kho : undefined}
      held={listStock}
      ask={getListStockReportInventoryAttachment}
      {...emptyOf(kho)}
      renderList={list => <StockTable {...list} columns={columns} search={search} />}
    />
  );
}
