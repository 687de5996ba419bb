import { StyleSheet, View } from 'react-native';

import { LARGEST } from '@/components/tables/TableCells';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { CartonContents } from '../CartonContents';
import { Cells, GoodsByPO } from '../lines/GoodsByPO';
import type { ListXuatCartonItem, ListXuatMauCoItem } from './types';

const PIECES = [28, 12, 15, 15, 15, 15];
const CARTONS = [40, 20, 20, 20];

const itemOf = ([first]: { maHang: string }[]) => first.maHang;
const figure = (value: number) => String(formatNumber(value));
const amount = (cartons: number, pieces: number) => `${figure(cartons)} thùng\n${figure(pieces)} SP`;

/** Hanging goods of a packing list. */
export const PackingPieces = ({ rows }: { rows: readonly ListXuatMauCoItem[] }) => (
  <GoodsByPO
    heads={['Màu', 'Cỡ', 'KH', 'TH', '+/-', 'CL']}
    widths={PIECES}
    rows={rows}
    asideOf={itemOf}
    colorOf={row => (row.soLuong_KeHoach === row.soLuong_DaNhap ? AppColors.lightBlue : undefined)}
    renderRow={row => (
      <View style={styles.row}>
        <Cells
          texts={[
            row.tenMau_SanPham,
            row.tenCo_SanPham,
            ...[row.soLuong_KeHoach, row.soLuong_DaNhap, row.soLuong_ChenhLech, row.soLuong_ConLai].map(
              figure,
            ),
          ]}
          widths={PIECES}
          style={AppTexts.small}
        />
      </View>
    )}
  />
);

/** Cartons of a packing list. */
export const PackingCartons = ({ rows }: { rows: readonly ListXuatCartonItem[] }) => (
  <GoodsByPO
    heads={['Chi tiết', 'Kế hoạch', 'Đã nhập', 'Còn lại']}
    widths={CARTONS}
    words={1}
    rows={rows}
    asideOf={itemOf}
    colorOf={row =>
      row.soLuong_SanPham_KeHoach === row.soLuong_SanPham_DaNhap ? AppColors.lightBlue : undefined
    }
    renderRow={row => (
      <View style={styles.row}>
        <View style={styles.contents}>
          <CartonContents mauCo={row.mauCo} />
        </View>
        <View style={styles.amounts}>
          <Cells
            texts={[
              amount(row.soLuong_Carton_KeHoach, row.soLuong_SanPham_KeHoach),
              amount(row.soLuong_Carton_DaNhap, row.soLuong_SanPham_DaNhap),
              amount(row.carton_ConLai, row.sanPham_ConLai),
            ]}
            widths={[33.3, 33.3, 33.3]}
            words={0}
            largest={LARGEST}
            style={styles.amount}
          />
        </View>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  contents: { width: '40%' },
  amount: { ...AppTexts.small, paddingLeft: scaleSize(4) },
  amounts: { flexDirection: 'row', width: '60%' },
});
