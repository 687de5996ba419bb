import { StyleSheet, View } from 'react-native';

import { Blank, Skeleton } from '@/components/lists/Skeleton';
import { AppColors, scaleSize, screenHeight } from '@/theme';

/** Between the sections of a timeline. */
export const BigLine = () => <View style={styles.bigLine} />;
export const ThinLine = () => <View style={styles.thinLine} />;

const POST_HEIGHT = 346;

/** In place of posts that are still loading. */
export const SkeletonFlatListPost = () => (
  <Skeleton>
    {Array.from({ length: Math.ceil((0.8 * screenHeight) / POST_HEIGHT) }, (_, index) => (
      <View key={index} style={styles.post}>
        <View style={styles.head}>
          <Blank width={50} height={50} round />
          <View style={styles.names}>
            <Blank width={scaleSize(180)} height={20} />
            <Blank width={80} height={20} />
          </View>
        </View>
        <Blank width="100%" height={200} />
      </View>
    ))}
  </Skeleton>
);

const styles = StyleSheet.create({
  bigLine: { backgroundColor: AppColors.lineDivider, height: scaleSize(8) },
  thinLine: {
    backgroundColor: AppColors.lineDivider,
    height: StyleSheet.hairlineWidth,
    marginTop: scaleSize(15),
  },
  post: { gap: 20, marginTop: 30, paddingHorizontal: 15 },
  head: { flexDirection: 'row', gap: 20 },
  names: { gap: 6 },
});
