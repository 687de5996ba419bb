/*
 * Lists what lies on a location, hanging pieces and cartons, as tables grouped by PO. `GoodsByPO`
 * draws what they share: the heads, a band per PO with its total, and the rows below it.
 * `HangingGoods` and `Cartons` supply the columns, the sum for the band and the drawing of a row.
 * Carton rows also show a note for each limit they pass.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { passedLimits } from '@/components/quantities/quantities';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import type { Told } from '@/utils/common';
import { checkAnd_GetNumber, formatNumberWithoutDecimal } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import { CartonContents } from '../CartonContents';
import { cartonsRule } from './move';
import { cartonsOf, piecesOf } from './totals';
import type { TrucQuanCartonItem, TrucQuanMauCoItem } from './types';

/**
 * Widths are percentages matched to the texts by place, so both arrays need the same length. From
 * the third column on, the text is aligned right: with 'Màu', 'Cỡ', 'SL' that is 'SL' alone.
 * Places can serve as keys because the columns don't move.
 */
const Cells = ({ texts, widths, style }: { texts: string[]; widths: number[]; style: object }) =>
  texts.map((text, place) => (
    <Text key={place} style={[style, { width: `${widths[place]}%` }, place > 1 && styles.right]}>
      {text}
    </Text>
  ));

/**
 * The same `Row` runs through rows, total and drawing, so a table can't mix pieces with cartons.
 */
interface Props<Row> {
  heads: string[];
  widths: number[];
  /**
   * Missing or empty rows draw nothing, not even the heads, so a location without such goods shows
   * no empty table.
   */
  rows: Told<Row>;
  /** At the right of the PO. */
  totalOf: (rows: Row[]) => string;
  /**
   * Draws the inside of a line; the divider and the space around it come from `GoodsByPO`.
   */
  renderRow: (row: Row) => ReactNode;
}

/** One kind of goods, by the PO they belong to. */
const GoodsByPO = <Row extends { id: number; po_No: string }>({
  heads,
  widths,
  rows,
  totalOf,
  renderRow,
}: Props<Row>) =>
  rows?.length ? (
    <>
      <View style={[styles.row, styles.head]}>
        <Cells texts={heads} widths={widths} style={styles.headText} />
      </View>
      {sectionsBy(rows, row => row.po_No).map(({ key, title, data }) => (
        <View key={key}>
          <View style={[styles.row, styles.band]}>
            <Text style={[styles.bandText, commonStyles.flex]}>{title}</Text>
            <Text style={styles.bandText}>{totalOf(data)}</Text>
          </View>
          {data.map((row, place) => (
            <View key={place} style={styles.line}>
              {renderRow(row)}
            </View>
          ))}
        </View>
      ))}
    </>
  ) : null;

/**
 * Shared by heads and rows, so the columns line up. They add up to 100.
 */
const PIECES = [40, 40, 20];

export const HangingGoods = ({ rows }: { rows: Told<TrucQuanMauCoItem> }) => (
  <GoodsByPO
    heads={['Màu', 'Cỡ', 'SL']}
    widths={PIECES}
    rows={rows}
    totalOf={data => formatNumberWithoutDecimal(piecesOf(data))}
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

/**
 * The heads' first three widths, 40, 24 and 16, make up the 80% of `contents`, and the last is the
 * 20% of `cartons`. Change one and the other has to follow, or the numbers no longer stand under
 * their heads.
 */
export const Cartons = ({ rows }: { rows: Told<TrucQuanCartonItem> }) => (
  <GoodsByPO
    heads={['Màu', 'Cỡ', 'SP', 'Thùng']}
    widths={[40, 24, 16, 20]}
    rows={rows}
    totalOf={data => {
      // Both sums are of one PO: 3 cartons with 60 pieces in all read '60 SP  ·  3 thùng'.
      const { cartons, pieces } = cartonsOf(data);
      return `${formatNumberWithoutDecimal(pieces)} SP  ·  ${formatNumberWithoutDecimal(cartons)} thùng`;
    }}
    renderRow={row => (
      <>
        <View style={styles.row}>
          <View style={styles.contents}>
            <CartonContents mauCo={row.mauCo} cartons={checkAnd_GetNumber(row.soLuong_ConLai)} />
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

/**
 * `row` carries the side padding for heads, bands and goods alike, so the percentages are of the
 * same width in heads and rows.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  head: { backgroundColor: AppColors.secondary2, minHeight: scaleSize(34) },
  headText: font(13, 'bold', AppColors.white),
  band: { backgroundColor: AppColors.deepAccent, minHeight: scaleSize(32) },
  bandText: font(13, 'bold', AppColors.white),
  line: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingVertical: scaleSize(8),
  },
  right: { textAlign: 'right' },
  contents: { width: '80%' },
  cartons: { ...AppTexts.strong, textAlign: 'right', width: '20%' },
  note: { ...font(12, 'regular', AppColors.danger), textAlign: 'center' },
});
