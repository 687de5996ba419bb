/*
 * Shows a delivered roll, its stock cards, and a decision to take its QR label off. The roll is
 * fetched for this screen by the id in the route and read from the response, not from the slice.
 * After a removal, `changeLabel` is told about the roll before the reply is shown.
 */
import { type Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { InfoRow } from '@/components/rows/InfoRow';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { formatNumber } from '@/utils/numbers';

import { canSmartInventory } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import type { PackingListItem, TheKhoCuonItem } from '../../types';
import { changeLabel } from '../changeLabel';
import { deleteQRCodeItem, getPackingListItemDetail } from '../requests';
import { isInspected } from '../rules';
import { InspectionSlice } from '../slice';

/**
 * Decisions get the whole response, so the roll is taken from its `result`.
 */
const decisions: Decision<{ result: PackingListItem }>[] = [
  {
    label: 'Gỡ mã QR',
    role: 'refuse',
    // An undefined `qr_Code` means the roll has no label, so there is nothing to remove. The
    // user's right is needed as well.
    visible: ({ result }) => result.qr_Code !== undefined && canSmartInventory(),
    question: { title: 'Cảnh báo', text: 'Bạn muốn gỡ mã QR khỏi cây vải?', yes: 'Gỡ', no: 'Hủy bỏ' },
    send: ({ result: { id_ItemDetail } }, { tell }) =>
      deleteQRCodeItem({ id_ItemDetail }, reply => {
        // Runs in the success callback, so the label is dropped once the server has replied, not
        // while the request is still open. Undefined stands for no label.
        changeLabel(id_ItemDetail, undefined);
        tell(reply);
      }),
  },
];

const renderCard = ({ item }: { item: TheKhoCuonItem }) => (
  <TheKhoCuonRow {...item} onPress={() => navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })} />
);

/** Delivered roll, with its label and, once it is in stock, its stock card. */
export default function PackingList_ItemDetail() {
  const { id_ItemDetail } = useParams<'PackingList_ItemDetail'>();
  const roll = useFetch(getPackingListItemDetail({ id_ItemDetail }));
  // The empty object lets the destructuring work before the data arrives; both values are then
  // undefined, which the rows and the heading below allow for.
  const { result: item, listTheKhoCuon } = roll.data ?? {};
  // An empty location shows as not placed because of `||`, while the label's `??` falls back just
  // for null or undefined.
  return (
    <DocumentScreen
      slice={InspectionSlice}
      title="Chi tiết cây vải"
      dataSource={roll}
      rows={
        item && [
          { label: 'Roll No', value: item.roll_No },
          { label: 'Lot No', value: item.lot_No },
          { label: 'Mã hàng', value: item.maHang },
          { label: 'Chủng loại', value: item.tenChungLoaiVatTu },
          { label: 'Tên màu', value: item.tenMau_VatTu },
          { label: 'Số lượng', value: formatNumber(item.qty) },
          { label: 'Vị trí', value: item.ma_ViTriKho || 'Chưa có' },
          { label: 'Giám định', value: isInspected(item) ? 'Đã giám định' : 'Chưa giám định' },
          { label: 'Mã QR', value: item.qr_Code ?? 'Chưa dán' },
        ]
      }
      heading={listTheKhoCuon?.length ? <InfoRow name="Thẻ kho cuộn" /> : undefined}
      lines={listTheKhoCuon}
      renderLine={renderCard}
      decisions={decisions}
    />
  );
}
