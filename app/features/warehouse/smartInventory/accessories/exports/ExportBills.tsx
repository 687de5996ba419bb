/*
 * Adapts `BillsScreen` to rows of the type `ListedBill` by telling it how to identify and describe
 * one. The slice, title and request come from the screen that renders it and pass through
 * unchanged.
 */
import type { ComponentProps } from 'react';

import { formatDate } from '@/utils/dates';

import { BillsScreen } from '../bills/BillsScreen';
import type { HeldBills } from '../bills/types';
import type { ListedBill } from './types';

interface Props extends Pick<ComponentProps<typeof BillsScreen<ListedBill>>, 'slice' | 'title' | 'ask'> {
  /**
   * `listPhieuXuat` is the name in the state; it is handed to `BillsScreen` as `bills`.
   */
  held: { listPhieuXuat: HeldBills<ListedBill>['bills']; listKho: HeldBills<ListedBill>['listKho'] };
  /**
   * Gets just the two ids, which fit the params of a detail route; `id_Kho` comes from the second
   * argument of the list's callback, not from the bill.
   */
  onOpen: (bill: { id_PhieuXuatKho: number; id_Kho: number }) => void;
}

const idOf = ({ id_PhieuXuatKho }: ListedBill) => id_PhieuXuatKho;

const describe = (bill: ListedBill) => ({
  title: bill.so_PhieuXuatKho,
  description: bill.maHang,
  topRight: bill.tenKhachHang,
  bottomRight: formatDate(bill.ngay_XuatKho, 'DD/MM/YYYY'),
});

/** Bills on which accessories go to another item or warehouse. */
export const ExportBills = ({ held: { listPhieuXuat, listKho }, onOpen, ...list }: Props) => (
  <BillsScreen
    {...list}
    bills={listPhieuXuat}
    listKho={listKho}
    idOf={idOf}
    describe={describe}
    onOpen={({ id_PhieuXuatKho }, { id_Kho }) => onOpen({ id_PhieuXuatKho, id_Kho })}
  />
);
