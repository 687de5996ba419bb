import type { Column } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getBaoCaoStock } from '../requests';
import { RoomTable } from '../RoomReport';
import type { StockRow } from '../types';

const leftOf = ({ nhap, xuat }: StockRow) => nhap - xuat;
const sumOf = (rows: readonly StockRow[], of: (row: StockRow) => number) =>
  formatNumber(rows.reduce((sum, row) => sum + of(row), 0));

const columns: Column<StockRow>[] = [
  {
    title: 'Mã hàng / Ngày',
    width: 29,
    text: ({ maHang, ngayLap }) => phrase`${maHang}\n${formatDate(ngayLap, 'DD/MM/YYYY') || 'N/A'}`,
  },
  { title: 'Nhập', width: 14, align: 'right', text: ({ nhap }) => formatNumber(nhap) },
  { title: 'Xuất', width: 14, align: 'right', text: ({ xuat }) => formatNumber(xuat) },
  { title: 'Tồn', width: 14, align: 'right', text: row => formatNumber(leftOf(row)) },
  { title: 'T/G (h)', width: 13, align: 'right', text: ({ thoiGian }) => formatNumber(thoiGian) },
  { title: 'Vị trí', width: 16, align: 'center', text: ({ tenViTri }) => tenViTri },
];

const byPlace = (_: unknown, index: number) => index;

/** Goods that came into a room, left it, or are still there. */
export default function DryerRoomStockReport() {
  return (
    <RoomTable
      title={Strings.screens.dryer.titleStockRoom}
      ask={getBaoCaoStock}
      rowsOf={rows => rows}
      idOf={byPlace}
      columns={columns}
      totalOf={rows => [
        'Tổng',
        sumOf(rows, ({ nhap }) => nhap),
        sumOf(rows, ({ xuat }) => xuat),
        sumOf(rows, leftOf),
      ]}
    />
  );
}
