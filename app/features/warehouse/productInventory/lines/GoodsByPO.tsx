import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { RowsInView } from '@/components/lists/RowsInView';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { sectionsBy } from '@/utils/sectionsBy';

interface CellsProps {
  texts: string[];
  widths: number[];
  style: object;
  /** Number of text columns. The columns after them contain figures, which are right-aligned. */
  words?: number;
  /** Maximum font scale. */
  largest?: number;
}

export const Cells = ({ texts, widths, style, words = 2, largest }: CellsProps) =>
  texts.map((text, index) => (
    <WholeText
      key={index}
      maxFontSizeMultiplier={largest}
      style={[style, { width: `${widths[index]}%` }, index >= words && styles.right]}
    >
      {text}
    </WholeText>
  ));

interface Props<Row> extends Pick<CellsProps, 'words'> {
  heads: string[];
  widths: number[];
  rows: readonly Row[];
  /** Text at the right of a PO, such as its total. */
  asideOf: (rows: Row[]) => string;
  colorOf?: (row: Row) => string | undefined;
  renderRow: (row: Row) => ReactNode;
}

/** Table of goods, grouped by PO. */
export const GoodsByPO = <Row extends { po_No: string }>({
  heads,
  widths,
  words,
  rows,
  asideOf,
  colorOf,
  renderRow,
}: Props<Row>) =>
  rows.length ? (
    <>
      <View style={[styles.row, styles.head]}>
        <Cells texts={heads} widths={widths} words={words} style={styles.headText} />
      </View>
      {sectionsBy(rows, row => row.po_No).map(({ key, title, data }) => (
        <View key={key}>
          <View style={[styles.row, styles.band]}>
            <Text style={[styles.bandText, styles.order]}>{title}</Text>
            <Text style={styles.bandText}>{asideOf(data)}</Text>
          </View>
          <RowsInView
            rows={data}
            renderRow={(row, index) => (
              <View key={index} style={[styles.line, { backgroundColor: colorOf?.(row) }]}>
                {renderRow(row)}
              </View>
            )}
          />
        </View>
      ))}
    </>
  ) : null;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', paddingHorizontal: scaleSize(10) },
  head: { backgroundColor: AppColors.secondary2, minHeight: scaleSize(34) },
  headText: { ...AppTexts.rowTitle, color: AppColors.white },
  band: { backgroundColor: AppColors.deepAccent, minHeight: scaleSize(32) },
  bandText: { ...AppTexts.rowTitle, color: AppColors.white },
  order: { flex: 1 },
  line: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingVertical: scaleSize(8),
  },
  right: { textAlign: 'right' },
});
