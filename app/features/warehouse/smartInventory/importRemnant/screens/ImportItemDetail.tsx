import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { NumberField } from '@/components/inputs/NumberField';
import { InfoRow } from '@/components/rows/InfoRow';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppMetrics } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { returnRefusal } from '../../imports/rules';
import { canSmartInventory } from '../../permissions';
import { texts } from '../../texts';
import { postDataCreateImportRemmant } from '../requests';
import { ImportRemnantSlice } from '../slice';
import type { ReturnableRoll, ReturnedRoll } from '../types';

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

/** Takes back a roll: the user enters its quantity, and scans its code to prove that it is the right one. */
export default function ImportItemDetail() {
  const roll = useParams<'ImportItemDetail'>();
  const leave = useCloseScreen();
  const { value, change, submit, sending } = useForm<Pick<ReturnedRoll, 'soLuong_Nhap' | 'qr_Code'>>(
    { soLuong_Nhap: roll.soLuong_Nhap || '', qr_Code: '' },
    {
      about: [roll.id_PhieuNhapKho, roll.id_TheKhoCuon],
      validate: ({ soLuong_Nhap }) => returnRefusal(soLuong_Nhap, roll.soLuong_Xuat),
      tell: refusal => void dialogs.tell('Cảnh báo', refusal, 'warning'),
      matters: ({ soLuong_Nhap }) => Boolean(soLuong_Nhap),
      send: entered =>
        postDataCreateImportRemmant(
          { ...roll, ...entered },
          reply => void showServerMessage(reply).then(leave),
        ),
    },
  );
  const [scans, setScans] = useState(false);

  const takeBack = (qr_Code: string) => {
    setScans(false);
    change({ qr_Code });
    submit();
  };
  return (
    <FeatureScreen slice={ImportRemnantSlice} title={texts.rollClothDetail}>
      <FormScrollView contentContainerStyle={styles.page}>
        <InfoRow name="Thông tin cây vải" />
        <RecordRows rows={fieldsOf(roll)} />
        <InfoRow name="Số lượng nhập lại" />
        <NumberField
          label="Số lượng"
          placeholder="Nhập số lượng"
          value={value.soLuong_Nhap}
          onChange={soLuong_Nhap => change({ soLuong_Nhap })}
          style={styles.quantity}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: 'Xác nhận thêm',
            disabled: sending || !canSmartInventory(),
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
