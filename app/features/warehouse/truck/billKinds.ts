import type { Column } from '@/components/tables/DataTable';
import type { Numeric } from '@/utils/numbers';
import { asNumber } from '@/utils/numbers';

import type { BillLine } from './types';

export const BILL_KINDS: Record<string, string> = {
  View: 'Phiếu xuất',
  PXVT: 'Phiếu xuất kho',
  PXTP: 'Phiếu xuất kho thành phẩm',
  PXTB: 'Phiếu xuất thiết bị',
};

export const kindOf = (type = 'View') => BILL_KINDS[type] ?? BILL_KINDS.View;

/** Drops the fraction without rounding, as these are numbers of pieces. */
export const wholeNumber = (value: Numeric) => Math.trunc(asNumber(value) ?? 0);

const finishedGoods: Column<BillLine>[] = [
  { title: 'Mã hàng', width: 40, text: ({ maHang }) => maHang, align: 'center' },
  { title: 'Mã SP', width: 24, text: ({ maSo }) => maSo, align: 'center' },
  { title: 'Đơn vị', width: 17, text: ({ donViTinhID }) => donViTinhID, align: 'center' },
  { title: 'Số lượng', width: 19, text: ({ soLuong }) => wholeNumber(soLuong), align: 'center' },
];

const materials: Column<BillLine>[] = [
  { title: 'Mã hàng', width: 28, text: ({ maHang }) => maHang, align: 'center' },
  { title: 'Tên vật tư', width: 21, text: ({ tenChungLoaiVT }) => tenChungLoaiVT, align: 'center' },
  { title: 'Quy cách', width: 32, text: ({ tenQuyCach }) => tenQuyCach, align: 'center' },
  { title: 'Số lượng', width: 19, text: ({ soLuongXuat }) => wholeNumber(soLuongXuat), align: 'center' },
];

const assets: Column<BillLine>[] = [
  { title: 'Mã tài sản', width: 22, text: ({ maTS }) => maTS || 'Rỗng', align: 'center' },
  { title: 'Tên máy', width: 39, text: ({ tenTaiSan }) => tenTaiSan, align: 'center' },
  { title: 'Số máy', width: 20, text: ({ soMay }) => soMay, align: 'center' },
  { title: 'Đơn vị', width: 19, text: ({ donViTinh }) => donViTinh, align: 'center' },
];

const columns: Record<string, Column<BillLine>[]> = { PXTP: finishedGoods, PXVT: materials };

export const columnsOf = (type: string) => columns[type] ?? assets;
