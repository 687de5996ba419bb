/*
 * Shows a delivered roll held in the inspection slice, its stock cards, and a decision to take its
 * QR label off. The route gives the roll's id, which `useRecord` uses to match the held roll, and
 * the screen is given the action that loads it. Stock cards lead on to their own screen.
 */
import { type Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useRecord } from '@/components/documents/useRecord';
import { InfoRow } from '@/components/rows/InfoRow';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { formatNumber } from '@/utils/numbers';

import { canSmartInventory } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import type { PackingListItem, TheKhoCuonItem } from '../../types';
import { deleteQRCodeItem, getPackingListItemDetail } from '../actions';
import { isInspected } from '../rules';
import { InspectionSlice } from '../slice';

const decisions: Decision<PackingListItem>[] = [
  {
    label: 'Gỡ mã QR',
    role: 'refuse',
    visible: ({ qr_Code }) => qr_Code !== null && canSmartInventory(),
    question: { title: 'Cảnh báo', text: 'Bạn muốn gỡ mã QR khỏi cây vải?', yes: 'Gỡ', no: 'Hủy bỏ' },
    // Sends the id alone, not the whole roll; `onSuccess` is passed straight through to the
    // action.
    send: ({ id_ItemDetail }, onSuccess) => deleteQRCodeItem({ id_ItemDetail }, onSuccess),
  },
];

/**
 * Kept outside the component, so the list gets the same function on each render.
 */
const renderCard = ({ item }: { item: TheKhoCuonItem }) => (
  <TheKhoCuonRow {...item} onPress={() => navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })} />
);

/** One delivered roll, with its label and, once it is in stock, its card there. */
export default function PackingListItemDetail() {
  const { id_ItemDetail } = useParams<'PackingList_ItemDetail'>();
  const { itemDetail, listTheKhoCuon } = useAppSelector(state => state.InspectionReducer);
  // The state may hold a roll opened earlier, so the held id is compared with the one in the
  // route.
  const item = useRecord(itemDetail, id_ItemDetail, held => held.id_ItemDetail);
  // Without a matching roll, `rows` is undefined and no field is read. The location uses `||`, so
  // an empty string also shows as not placed, whereas the label uses `??` and falls back just for
  // null or undefined. The heading appears when there is at least one stock card, so no title
  // stands over an empty list.
  return (
    <DocumentScreen
      slice={InspectionSlice}
      title="Chi tiết cây vải"
      record={item}
      load={getPackingListItemDetail({ id_ItemDetail })}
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
      heading={listTheKhoCuon.length ? <InfoRow name="Thẻ kho cuộn" /> : undefined}
      lines={listTheKhoCuon}
      renderLine={renderCard}
      decisions={decisions}
    />
  );
}
