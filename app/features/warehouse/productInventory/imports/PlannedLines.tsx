/*
 * Draws the heads and cells of the planned goods, for pieces and for cartons. The heads have one
 * cell more than the lines: the last names the quantity, which is entered outside these cells.
 */
import { StyleSheet, View } from 'react-native';

import { LineCells, LineHeads } from '@/components/quantities/LineCells';
import { AppColors, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { CartonContents } from '../CartonContents';
import type { CartonKeHoachItem, MauCoKeHoachItem } from './types';

/**
 * Heads and lines use the same shares, so that their columns line up.
 */
const shares = [5, 2, 2];

export const PlannedHeads = ({ hangTreo }: { hangTreo: boolean }) => (
  <LineHeads
    cells={[hangTreo ? 'Màu, cỡ' : 'Màu, cỡ, số SP', '+/-', 'Đã nhập', hangTreo ? 'SL nhập' : 'Số thùng']}
    shares={shares}
  />
);

/** Planned colour and size: difference between import and plan, and the quantity that has come in before. */
export const PlannedPieces = ({
  tenMau_SanPham,
  tenCo_SanPham,
  keHoach,
  daNhap,
  soLuong_SanPham,
}: MauCoKeHoachItem) => (
  <LineCells
    cells={[
      phrase`${tenMau_SanPham} | ${tenCo_SanPham}`,
      daNhap + soLuong_SanPham - (keHoach ?? 0),
      formatNumber(daNhap),
    ]}
    shares={shares}
  />
);

/**
 * The difference counts what is being entered: with 10 cartons planned, 4 in before and 7 entered
 * it is 4 + 7 - 10 = 1. A missing plan counts as 0. Lines with `huyOrXoa` get white text on a red
 * background.
 */
export const PlannedCartons = ({
  mauCo,
  soLuong_Carton_KH,
  soLuong_DaNhap,
  soLuong_Nhap: cartons,
  huyOrXoa,
}: CartonKeHoachItem) => {
  const color = huyOrXoa ? AppColors.white : undefined;
  return (
    <View style={huyOrXoa && styles.dropped}>
      <LineCells
        cells={[
          <View key="contents">
            <CartonContents mauCo={mauCo} cartons={cartons} color={color} />
          </View>,
          formatNumber(soLuong_DaNhap + cartons - (soLuong_Carton_KH ?? 0)),
          formatNumber(soLuong_DaNhap),
        ]}
        shares={shares}
        textStyle={color && { color }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  dropped: { backgroundColor: AppColors.danger, borderRadius: scaleSize(5), padding: scaleSize(4) },
});
