import { Image, StyleSheet, Text, View } from 'react-native';

import { EnvConfig } from '@/config/EnvConfig';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumberWithDecimal } from '@/utils/numbers';

import type { CayVaiItem } from '../types';

const SIDE = 40;

/** URL of the QR code's image, which an external service renders. */
export const qrPicture = (text: string) =>
  `${EnvConfig.QR_CHART_URL}?cht=qr&chl=${encodeURIComponent(text)}&chs=${SIDE}x${SIDE}&choe=UTF-8`;

const yards = (length: number) => `${formatNumberWithDecimal(length, 3)} Yds`;

/** Roll that is being laid, with the data of its label. */
export const FabricRollCard = ({ roll }: { roll: CayVaiItem }) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <Text style={styles.name}>Cây vải: {roll.soCayVai}</Text>
      <Image source={{ uri: qrPicture(roll.qrCode) }} style={styles.code} aria-hidden />
    </View>
    <Text style={AppTexts.small}>
      PO_No: {roll.po_No} · Lot_No: {roll.lot_No} · QRCode: {roll.qrCode}
    </Text>
    <Text style={AppTexts.small}>
      Chủng loại: {roll.tenChungLoaiVatTu} · Màu vật tư: {roll.tenMau_VatTu}
    </Text>
    <Text style={AppTexts.small}>
      Ánh màu: {roll.anhMau} · Khổ vải: {roll.khoVai}
    </Text>
    <View style={styles.line}>
      <Text style={AppTexts.strong}>Đã cấp: {yards(roll.soLuong_Xuat_Yds)}</Text>
      <Text style={AppTexts.strong}>Đã cắt: {yards(roll.soLuong_DaCat_Yds)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(8),
    gap: scaleSize(4),
    padding: scaleSize(10),
  },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  name: AppTexts.heading,
  code: { height: SIDE, width: SIDE },
});
