import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, commonStyles } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { contentsOf } from './mauCo';

interface Props {
  mauCo: string | undefined;
  /** Number of cartons. If given, each line also shows the pieces in all of them. */
  cartons?: number;
  color?: string;
}

/** Contents of a carton: a line for each colour and size. */
export const CartonContents = ({ mauCo, cartons, color = AppColors.primary }: Props) =>
  contentsOf(mauCo).map(({ TenMau_SanPham, TenCo_SanPham, SoLuong_SanPham }, index) => (
    <View key={index} style={commonStyles.row}>
      <Text style={[styles.colour, { color }]}>{TenMau_SanPham}</Text>
      <Text style={[styles.size, { color }]}>{phrase`${TenCo_SanPham}: ${SoLuong_SanPham}`}</Text>
      {cartons !== undefined && (
        <Text style={[styles.pieces, { color }]}>
          {formatNumberWithoutDecimal((Number(SoLuong_SanPham) || 0) * cartons)}
        </Text>
      )}
    </View>
  ));

const styles = StyleSheet.create({
  colour: { ...AppTexts.small, flex: 5 },
  size: { ...AppTexts.small, flex: 3 },
  pieces: { ...AppTexts.rowTitle, flex: 2, textAlign: 'right' },
});
