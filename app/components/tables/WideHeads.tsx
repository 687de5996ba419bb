import { StyleSheet, View } from 'react-native';

import { AppColors, font, inkOn, scaleSize, widthShare } from '@/theme';
import { sumOf } from '@/utils/numbers';
import { sectionsBy } from '@/utils/sectionsBy';

import { useFontScale } from '../hooks/useFontScale';
import { WholeText } from '../texts/WholeText';

const LARGEST = 1.2;

export interface HeadLook {
  /** Height in unscaled points. If columns are grouped there are two rows of headings, each of this height. */
  headHeight?: number;
  headColor?: string;
  /** Writes the headings of the scrolling columns vertically, for narrow columns with long names. */
  turned?: boolean;
}

interface HeadColumn {
  title: string;
  width: number;
  group?: string;
  headColor?: string;
}

interface Props extends HeadLook {
  columns: readonly HeadColumn[];
  /** Whether any column has a group: headings without one are then two rows high. */
  grouped: boolean;
}

/** The headings over one side of a `WideTable`. */
export function WideHeads({
  columns,
  grouped,
  headHeight = 40,
  headColor = AppColors.secondary2,
  turned = false,
}: Props) {
  const single = scaleSize(headHeight) * useFontScale(LARGEST);
  const head = ({ title, width, headColor: own }: HeadColumn, height: number, key?: number) => (
    <Head
      key={key}
      title={title}
      height={height}
      turned={turned}
      width={widthShare(width)}
      color={own ?? headColor}
    />
  );
  return (
    <View style={styles.row}>
      {sectionsBy(
        columns.map((column, index) => ({ ...column, index })),
        ({ group, index }) => group ?? `column ${index}`,
      ).map(({ key, title, data }) =>
        data[0].group === undefined ? (
          head(data[0], grouped ? 2 * single : single, data[0].index)
        ) : (
          <View key={key}>
            <Head
              title={title}
              width={widthShare(sumOf(data, ({ width }) => width))}
              height={single}
              color={data[0].headColor ?? headColor}
            />
            <View style={styles.row}>{data.map((column, index) => head(column, single, index))}</View>
          </View>
        ),
      )}
    </View>
  );
}

interface HeadProps {
  title: string;
  width: number;
  height: number;
  color: string;
  turned?: boolean;
}

const Head = ({ title, width, height, color, turned }: HeadProps) => (
  <View style={[styles.head, { backgroundColor: color, height, width }]}>
    <WholeText
      style={[
        styles.title,
        { color: inkOn(color) },
        turned && [styles.turned, { width: height - scaleSize(8) }],
      ]}
      maxFontSizeMultiplier={LARGEST}
    >
      {title}
    </WholeText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  head: {
    alignItems: 'center',
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderRightColor: AppColors.lineDivider,
    borderRightWidth: StyleSheet.hairlineWidth,
    justifyContent: 'center',
  },
  title: { ...font(12, 'bold'), textAlign: 'center' },
  turned: { transform: [{ rotate: '-90deg' }] },
});
