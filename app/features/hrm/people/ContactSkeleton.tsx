/*
 * Draws grey rows, each a round picture with three bars beside it, in the place of the people to
 * come.
 */
import { StyleSheet, View } from 'react-native';

import { Blank, Skeleton } from '@/components/lists/Skeleton';
import { scaleSize, screenHeight, screenWidth } from '@/theme';

/**
 * Height of a row with the gap below it, before scaling: three bars of 20 and two gaps of 6 make
 * 72, and `rowGap` adds 30. Change it along with those sizes. At a height of 800 and a `ROW` of
 * 102, 640 / 102 is rounded up to 7 rows.
 */
const ROW = scaleSize(102);

/** The outline of the directory while it loads for the first time. */
export const ContactSkeleton = () => (
  <Skeleton style={styles.rows}>
    {Array.from({ length: Math.ceil((screenHeight * 0.8) / ROW) }, (_, index) => (
      <View key={index} style={styles.row}>
        <Blank width={scaleSize(60)} height={scaleSize(60)} round />
        <View style={styles.bars}>
          {[0.7, 0.5, 0.5].map((share, bar) => (
            <Blank key={bar} width={screenWidth * share} height={scaleSize(20)} />
          ))}
        </View>
      </View>
    ))}
  </Skeleton>
);

const styles = StyleSheet.create({
  rows: { overflow: 'hidden', padding: scaleSize(15), rowGap: scaleSize(30) },
  row: { columnGap: scaleSize(20), flexDirection: 'row' },
  bars: { rowGap: scaleSize(6) },
});
