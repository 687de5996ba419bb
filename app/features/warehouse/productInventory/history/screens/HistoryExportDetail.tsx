/*
 * Shows one export with its lines, and offers to cancel it or to open the import that its goods
 * came from. The ID in the route is all it starts with: the fetch supplies the rows, the table and
 * what the decisions work on. Which table appears depends on the export: pieces for hanging goods,
 * cartons if there are any, otherwise none.
 */
import type { Decision, Opening } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { QuantityTable } from '@/components/quantities/QuantityTable';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { CartonHeads, CartonRow, nameOfCarton } from '../../lines/CartonRow';
import { MauCoHeads, MauCoRow, nameOfMauCo } from '../../lines/MauCoRow';
import { canDeleteHistoryExport } from '../../permissions';
import { exportedRule, isHanging } from '../exported';
import { deleteHistoryExportDetail, getHistoryExportDetail } from '../requests';
import { HistoryExportSlice } from '../slice';
import type { XuatKhoCartonItem, XuatKhoTPItem } from '../types';

/**
 * An export line calls its number of cartons `soLuong_Xuat`, while the row expects it as
 * `cartons`.
 */
const renderCartons = (line: XuatKhoCartonItem) => <CartonRow {...line} cartons={line.soLuong_Xuat} />;

/**
 * The part of the answer that the decisions need; the lines are left out.
 */
interface Exported {
  result: XuatKhoTPItem;
}

const decisionsOf = (id_XuatKho: number): (Decision<Exported> | Opening<Exported>)[] => [
  {
    label: 'Hủy lệnh xuất',
    role: 'refuse',
    visible: canDeleteHistoryExport,
    question: { title: 'Cảnh báo', text: 'Sau khi hủy sẽ không khôi phục được', yes: 'Hủy' },
    // Sends the export as it was shown along with its ID. The ID addresses the request, and the
    // shown export is what the stale check has to compare with the newest one.
    send: ({ result }, { tell }) => deleteHistoryExportDetail(result, { id_XuatKho }, tell),
    leaves: true,
  },
  {
    label: 'Xem lệnh nhập',
    disabled: ({ result }) => result.id_LoaiXuatKho === 1,
    // The import ID can be missing, and then pressing the button does nothing.
    open: ({ result: { id_NhapKho } }) => {
      if (id_NhapKho) navigate('MaHangDetail', { id_NhapKho });
    },
  },
];

/** Export of finished goods, which can be cancelled here. */
export default function HistoryExportDetail() {
  const { id_XuatKho } = useParams<'HistoryExportDetail'>();
  const exported = useFetch(getHistoryExportDetail({ id_XuatKho }));
  // Without data `held` is undefined, so neither rows nor a table are drawn, and the lists fall
  // back to empty ones. Once `isHanging` is false the carton count can't be undefined, which is
  // why the `!` below holds.
  const { result: held, listXuatKho_MauCo = [], listXuatKho_Carton = [] } = exported.data ?? {};
  return (
    <DocumentScreen
      slice={HistoryExportSlice}
      title="Chi tiết lịch sử"
      dataSource={exported}
      rows={
        held && [
          { label: 'Mã hàng', value: held.maHang, icon: 'cube' },
          { label: 'PO_No', value: held.po_No, icon: 'document-text' },
          { label: 'Loại xuất kho', value: held.ten_LoaiXuatKho, icon: 'document-text' },
          { label: 'Vị trí', value: held.ma_ViTriKho, icon: 'location' },
          { label: 'Ngày xuất', value: formatDate(held.ngayXuat, 'DD/MM/YYYY'), icon: 'calendar' },
          {
            label: 'Số lượng thùng',
            value: formatNumberWithoutDecimal(held.soLuong_Carton),
            icon: 'file-tray',
          },
          { label: 'Số lượng SP', value: formatNumberWithoutDecimal(held.soLuong_SanPham), icon: 'shirt' },
        ]
      }
      heading={
        held &&
        (isHanging(held) ? (
          <QuantityTable
            heads={<MauCoHeads />}
            lines={listXuatKho_MauCo}
            rule={exportedRule}
            renderLine={MauCoRow}
            labelOf={nameOfMauCo}
          />
        ) : held.soLuong_Carton! > 0 ? (
          <QuantityTable
            heads={<CartonHeads pieces="SL" />}
            lines={listXuatKho_Carton}
            rule={exportedRule}
            renderLine={renderCartons}
            labelOf={nameOfCarton}
          />
        ) : undefined)
      }
      decisions={decisionsOf(id_XuatKho)}
    />
  );
}
