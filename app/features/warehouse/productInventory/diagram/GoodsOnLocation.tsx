import { StyleSheet, Text, View } from 'react-native';

import { passedLimits } from '@/components/quantities/quantities';
import { AppTexts, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { CartonContents } from '../CartonContents';
import { Cells, GoodsByPO } from '../lines/GoodsByPO';
import { cartonsRule } from './move';
import { cartonsOf, piecesOf } from './totals';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

const PIECES = [40, 40, 20];

export const HangingGoods = ({ rows }: { rows: readonly TrucQuanMauCoItem[] }) => (
  <GoodsByPO
    heads={['Màu', 'Cỡ', 'SL']}
    widths={PIECES}
    rows={rows}
    asideOf={data => formatNumberWithoutDecimal(piecesOf(data))}
    renderRow={({ tenMau_SanPham, tenCo_SanPham, soLuong_SanPham }) => (
      <View style={styles.row}>
        <Cells
          texts={[tenMau_SanPham, tenCo_SanPham, formatNumberWithoutDecimal(soLuong_SanPham)]}
          widths={PIECES}
          style={AppTexts.small}
        />
      </View>
    )}
  />
);

export const Cartons = ({ rows }: { rows: readonly TrucQuanCartonItem[] }) => (
  <GoodsByPO
    heads={['Màu', 'Cỡ', 'SP', 'Thùng']}
    widths={[40, 24, 16, 20]}
    rows={rows}
    asideOf={data => {
      const { cartons, pieces } = cartonsOf(data);
      return `${formatNumberWithoutDecimal(pieces)} SP  ·  ${formatNumberWithoutDecimal(cartons)} thùng`;
    }}
    renderRow={row => (
      <>
        <View style={styles.row}>
          <View style={styles.contents}>
            <CartonContents mauCo={row.mauCo} cartons={row.soLuong_ConLai} />
          </View>
          <Text style={styles.cartons}>{formatNumberWithoutDecimal(row.soLuong_ConLai)}</Text>
        </View>
        {passedLimits(row, cartonsRule).map(({ note }) => (
          <Text key={note} style={styles.note}>
            {note}
          </Text>
        ))}
      </>
    )}
  />
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  contents: { width: '80%' },
  cartons: { ...AppTexts.strong, textAlign: 'right', width: '20%' },
  note: { ...AppTexts.alarm, textAlign: 'center' },
});
