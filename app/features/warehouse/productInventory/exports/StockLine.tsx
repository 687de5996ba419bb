import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { LineCells, LineHeads } from '@/components/quantities/LineCells';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { CartonContents } from '../CartonContents';
import type { CartonXuatItem, MauCoXuatItem } from './types';

const PIECES = [4, 3, 3, 3];
const CARTONS = [6, 3, 4];

export const StockHeads = ({ hangTreo }: { hangTreo: boolean }) =>
  hangTreo ? (
    <LineHeads cells={['Màu, cỡ', 'Vị trí', 'Đã nhập', 'Đã xuất', 'SL Xuất']} shares={PIECES} />
  ) : (
    <LineHeads cells={['Chi tiết', 'Location', 'Nhập', 'Xuất']} shares={CARTONS} />
  );

/** A colour and size on a location. */
export const PiecesInStock = (line: MauCoXuatItem) => (
  <LineCells
    cells={[
      phrase`${line.tenMau_SanPham} | ${line.tenCo_SanPham}`,
      line.ma_ViTriKho,
      formatNumber(line.soLuong_DaNhap),
      formatNumber(line.soLuong_DaXuat),
    ]}
    shares={PIECES}
  />
);

const Amount = ({ icon, value }: { icon: string; value: number }) => (
  <Text style={styles.amount}>
    <Icon name={icon} size={scaleSize(13)} color={AppColors.orange} /> {formatNumber(value)}
  </Text>
);

/** One kind of carton on a location. */
export const CartonsInStock = (line: CartonXuatItem) => (
  <LineCells
    cells={[
      <View key="contents">
        <CartonContents mauCo={line.mauCo} />
      </View>,
      line.ma_ViTriKho,
      <View key="amounts">
        <Amount icon="cube-outline" value={line.soLuong_Carton_DaNhap} />
        <Amount icon="shirt-outline" value={line.soLuong_SanPham_DaNhap} />
      </View>,
    ]}
    shares={CARTONS}
  />
);

const styles = StyleSheet.create({ amount: { ...AppTexts.small, textAlign: 'right' } });
