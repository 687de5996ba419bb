import { useEffect, useState } from 'react';

import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { columnsOf, kindOf } from '../billKinds';
import { isTruckManager } from '../permissions';
import { plateOf } from '../plate';
import { addBillToTruckStart, getBillDetailStart } from '../requests';
import { TruckSlice } from '../slice';
import type { BillLine, TruckBill, TruckItem } from '../types';

/** State from which a bill can be attached to a truck: one step before it is approved. */
const ATTACHABLE = 4;
const APPROVED = 5;

/**
 * Milliseconds after the bill has opened in which it can't be attached. The button lies where the keyboard's search key
 * was, and many people tap that twice.
 */
const SECOND_TAP = 1000;

const attachTo = (truck: TruckItem, isOpening: boolean): Decision<TruckBill> => ({
  label: `Gắn vào xe ${plateOf(truck.bienSoXe)}`.trim(),
  visible: isTruckManager,
  disabled: ({ trangThai }) => isOpening || trangThai < ATTACHABLE,
  send: ({ id, soPhieu }, { done }) =>
    addBillToTruckStart({ hasLeft: false }, truck, { soPhieuXuat: soPhieu, phieuXuatID: id }, done),
  leaves: true,
});

const noLines: never[] = [];
const placeOf = (_: BillLine, index: number) => index;

export default function DetailBill() {
  const { soPhieuXuat, objectExport: bill, type, truck } = useParams<'DetailBill'>();
  const lines = useFetch(getBillDetailStart(bill.id, soPhieuXuat));
  const detail = lines.data;
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), SECOND_TAP);
    return () => clearTimeout(timer);
  }, []);
  const { numberInvenetoryOut, dateExport, status } = Strings.screens.truck;
  return (
    <DocumentScreen
      slice={TruckSlice}
      title={kindOf(type ?? detail?.type).toUpperCase()}
      dataSource={{ ...lines, data: bill }}
      iconColor={AppColors.secondary2}
      rows={[
        { icon: 'receipt-outline', label: numberInvenetoryOut, value: soPhieuXuat },
        { icon: 'calendar-outline', label: dateExport, value: formatDate(bill.ngayXuat, 'DD/MM/YYYY') },
        { icon: 'paper-plane-outline', label: 'Nơi đi', value: bill.noiDi || bill.startLocation },
        { icon: 'golf-outline', label: 'Nơi đến', value: bill.noiDen || bill.endLocation },
        Boolean(bill.noiDung) && { icon: 'document-text-outline', label: 'Mô tả', value: bill.noiDung },
        {
          icon: 'checkmark-circle-outline',
          label: status,
          state:
            bill.trangThai >= APPROVED
              ? { name: 'Đã duyệt', tone: 'done' }
              : { name: 'Đang chờ duyệt', tone: 'waits' },
        },
      ]}
      heading={
        detail && (
          <DataTable
            columns={columnsOf(detail.type)}
            rows={detail.chiTiet}
            idOf={placeOf}
            emptyText={Strings.common.emptyList}
          />
        )
      }
      lines={detail ? noLines : null}
      decisions={truck && [attachTo(truck, isOpening)]}
    />
  );
}
