import type { ComponentProps } from 'react';

import { formatDate } from '@/utils/dates';

import { statusTabs } from '../../imports/types';
import { BillsScreen } from '../bills/BillsScreen';
import type { HeldBills } from '../bills/types';
import type { ImportBill } from './types';

interface Props extends Pick<ComponentProps<typeof BillsScreen<ImportBill>>, 'slice' | 'title' | 'ask'> {
  held: { listPhieuNhap: HeldBills<ImportBill>['bills']; listKho: HeldBills<ImportBill>['listKho'] };
  onOpen: (bill: { id_PhieuNhapKho: number; id_Kho: number }) => void;
}

const idOf = ({ id_PhieuNhapKho }: ImportBill) => id_PhieuNhapKho;

const describe = (bill: ImportBill) => ({
  title: bill.so_PhieuNhapKho,
  description: bill.maHang,
  topRight: formatDate(bill.ngay_NhapKho, 'DD/MM/YYYY'),
  bottomRight: bill.tenKhachHang,
});

/** Bills on which accessories come in. */
export const ImportBills = ({ held: { listPhieuNhap, listKho }, onOpen, ...list }: Props) => (
  <BillsScreen
    {...list}
    bills={listPhieuNhap}
    listKho={listKho}
    tabs={statusTabs}
    idOf={idOf}
    describe={describe}
    onOpen={({ id_PhieuNhapKho }, { id_Kho }) => onOpen({ id_PhieuNhapKho, id_Kho })}
  />
);
