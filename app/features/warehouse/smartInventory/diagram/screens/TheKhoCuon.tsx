import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { RecordRows } from '@/components/documents/RecordRows';
import { tellChanged } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { QRPicture } from '@/components/media/QRPicture';
import { InfoRow } from '@/components/rows/InfoRow';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { canSmartInventory, NO_RIGHT } from '../../permissions';
import { TheKhoCuonRow } from '../../rows/RollRow';
import type { TheKhoCuonItem } from '../../types';
import { getTheKhoCuonDetail, putTheKhoCuonUpdateQRCode } from '../requests';
import { DiagramSlice } from '../slice';
import type { TheKhoCuonCard } from '../types';

const renderTrace = ({ item }: { item: TheKhoCuonItem }) => (
  <TheKhoCuonRow {...item} onPress={() => navigate('TheKhoCuon', { id_TheKhoCuon: item.id_TheKhoCuon })} />
);

const rowsOf = (roll: TheKhoCuonCard) => [
  { label: 'Số lượng tồn', value: formatNumber(roll.soLuong_Ton) || '0' },
  { label: 'Vị trí', value: roll.ma_ViTriKho || 'Chưa có' },
  { label: 'Ngày nhập kho', value: roll.ngay_NhapKho && formatDate(roll.ngay_NhapKho, 'DD/MM/YYYY') },
  { label: 'Số kiện', value: roll.soKien },
  { label: 'Mã NPL', value: roll.ma_NPL },
  { label: 'Cỡ', value: roll.tenCo_VatTu || 'Chưa có' },
  { label: 'Quy cách', value: roll.tenQuyCach },
  { label: 'Model', value: roll.modelNo },
  { label: 'Ingredient', value: roll.ingredient },
  { label: 'Iman Code', value: roll.iman_Code },
  { label: 'PO No', value: roll.po_No },
  { label: 'Item No', value: roll.item_No },
  { label: 'Color Code', value: roll.color_Code },
  { label: 'Width', value: roll.width },
];

/** Label of a roll, with the data that tell it from others on the shelf. */
const Head = ({ roll }: { roll: TheKhoCuonCard }) => (
  <View style={styles.head}>
    {roll.qr_Code ? (
      <QRPicture text={roll.qr_Code} side={scaleSize(110)} />
    ) : (
      <Text style={styles.noCode}>Chưa có mã QR</Text>
    )}
    <View style={commonStyles.flex}>
      <Text style={AppTexts.title}>{roll.roll_No}</Text>
      <Text style={AppTexts.strong}>Lot {roll.lot_No}</Text>
      <Text style={AppTexts.body}>{roll.maHang}</Text>
      <Text style={AppTexts.note}>{roll.tenChungLoaiVatTu}</Text>
      <Text style={AppTexts.note}>{roll.tenMau_VatTu}</Text>
      <Text style={AppTexts.note}>{roll.qr_Code}</Text>
    </View>
  </View>
);

/** The stock card of a fabric roll. */
export default function TheKhoCuon() {
  const { id_TheKhoCuon } = useParams<'TheKhoCuon'>();
  const card = useFetch(getTheKhoCuonDetail({ id_TheKhoCuon }));
  const roll = card.data?.result;
  const [scans, setScans] = useState(false);

  const changeCode = async (qr_Code: string) => {
    setScans(false);
    const question = `Dán mã "${qr_Code}" cho cây vải ${roll?.roll_No}?`;
    if (!(await dialogs.ask('Đổi mã QR', question, ['Dán mã', 'Hủy']))) return;
    dispatch(putTheKhoCuonUpdateQRCode({ id_TheKhoCuon, qr_Code }, tellChanged));
  };

  return (
    <DocumentScreen
      slice={DiagramSlice}
      title="Thẻ kho cuộn"
      about={roll?.roll_No}
      dataSource={card}
      heading={
        roll && (
          <>
            <Head roll={roll} />
            <RecordRows rows={rowsOf(roll)} />
            <InfoRow name="Truy vết" />
          </>
        )
      }
      lines={card.data?.listTheKhoCuon_TruyVet}
      emptyText="Chưa có truy vết nào"
      renderLine={renderTrace}
      decisions={[
        {
          label: 'Đổi mã QR',
          open: () =>
            canSmartInventory() ? setScans(true) : void dialogs.tell('Cảnh báo', NO_RIGHT, 'warning'),
        },
      ]}
    >
      <QRScanModal
        visible={scans}
        onRequestClose={() => setScans(false)}
        onSuccess={({ data }) => void changeCode(data)}
      />
    </DocumentScreen>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(16), padding: scaleSize(16) },
  noCode: { ...AppTexts.aside, textAlign: 'center', width: scaleSize(110) },
});
