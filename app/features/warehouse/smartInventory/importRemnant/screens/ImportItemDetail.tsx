import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { replyNotice } from '@/components/documents/replyNotice';
import { useLeave } from '@/components/hooks/useLeave';
import { useOneDeed } from '@/components/hooks/useOneDeed';
import { NumberField } from '@/components/inputs/NumberField';
import { finished } from '@/components/quantities/quantities';
import { InfoRow } from '@/components/rows/InfoRow';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { useSliceStatus } from '@/components/screens/BusyAndError';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useUnsaved } from '@/components/unsaved/unsaved';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/hooks';
import { AppMetrics } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { returnRefusal } from '../../imports/rules';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { postDataCreateImportRemmant } from '../requests';
import { ImportRemnantSlice } from '../slice';
import type { ReturnableRoll } from '../types';

const fieldsOf = (roll: ReturnableRoll) => [
  { label: 'Mã hàng', value: roll.maHang },
  { label: 'Chủng loại', value: roll.tenChungLoaiVatTu },
  { label: 'Tên màu', value: roll.tenMau_VatTu },
  { label: 'Tên cỡ', value: roll.tenCo_VatTu },
  { label: 'Tên quy cách', value: roll.tenQuyCach },
  { label: 'Roll No', value: roll.roll_No },
  { label: 'Lot No', value: roll.lot_No },
  { label: 'Mã NPL', value: roll.ma_NPL },
  { label: 'Model No', value: roll.modelNo },
  { label: 'Ingredient', value: roll.ingredient },
  { label: 'Iman Code', value: roll.iman_Code },
  { label: 'PO No', value: roll.po_No },
  { label: 'Item No', value: roll.item_No },
  { label: 'Color Code', value: roll.color_Code },
  { label: 'Width', value: roll.width },
  { label: 'Số lượng đã xuất', value: formatNumber(roll.soLuong_Xuat) },
];

/** What comes back of a roll: its quantity is typed, and the code on the roll tells that it is the right one. */
export default function ImportItemDetail() {
  const roll = useParams<'ImportItemDetail'>();
  const { requesting } = useSliceStatus(ImportRemnantSlice);
  const leave = useLeave();
  const asOne = useOneDeed();
  const [soLuong_Nhap, setQuantity] = useState<number | string>(roll.soLuong_Nhap || '');
  useUnsaved(soLuong_Nhap !== (roll.soLuong_Nhap || ''));
  const [scans, setScans] = useState(false);

  const takeBack = (qr_Code: string) => {
    setScans(false);
    const refusal = returnRefusal(soLuong_Nhap, roll.soLuong_Xuat);
    if (refusal) return void dialogs.tell('Cảnh báo', refusal, 'warning');
    const returned = finished({ ...roll, soLuong_Nhap, qr_Code }, { field: 'soLuong_Nhap' });
    dispatch(asOne(postDataCreateImportRemmant(returned, reply => void replyNotice(reply).then(leave))));
  };
  return (
    <FeatureScreen slice={ImportRemnantSlice} title={texts.rollClothDetail}>
      <FormScrollView contentContainerStyle={styles.page}>
        <InfoRow name="Thông tin cây vải" />
        <RecordRows rows={fieldsOf(roll)} />
        <InfoRow name="Số lượng nhập lại" />
        <NumberField
          label=""
          placeholder="Nhập số lượng"
          value={soLuong_Nhap}
          onChange={setQuantity}
          style={styles.quantity}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: 'Xác nhận thêm',
            disabled: requesting || !canSmartInventory(),
            onPress: () => setScans(true),
          },
        ]}
      />
      <QRScanModal
        visible={scans}
        onRequestClose={() => setScans(false)}
        onSuccess={({ data }) => takeBack(data)}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: AppMetrics.padding },
  quantity: { margin: AppMetrics.padding },
});
